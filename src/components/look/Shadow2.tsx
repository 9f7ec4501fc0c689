import type { PropsWithChildren } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Shadow2Style } from './Shadow2Style';

export const Shadow2 = ({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => (
  <View style={[Shadow2Style, style]}>{children}</View>
);
