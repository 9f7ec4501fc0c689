import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';
import { useButtonTextStyle } from './ButtonTextStyleProvider';

export const ButtonText = ({ style, children }: { style?: StyleProp<TextStyle>; children?: ReactNode }) => (
  <Text style={[useButtonTextStyle(), style]}>{children}</Text>
);
