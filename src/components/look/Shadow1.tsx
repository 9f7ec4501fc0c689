import type { PropsWithChildren } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Shadow1Style } from './Shadow1Style';

export const Shadow1 = ({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => (
  <View style={[Shadow1Style, style]}>{children}</View>
);
