import type { ComponentType, PropsWithChildren } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Colors } from '@/components/look/Colors';
import { containerCss } from '@/components/look/containerCss';
import { Typography } from '@/components/look/Typography';

interface LabelBadgeProps {
  title: string;
  background: ComponentType<PropsWithChildren<{ style?: StyleProp<ViewStyle> }>>;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A white word on a coloured pill. */
export const LabelBadge = ({ title, background: Background, style, textStyle }: LabelBadgeProps) => (
  <Background style={[containerCss, style]}>
    <Typography.Label semiBold color={Colors.White} numberOfLines={1} style={textStyle}>
      {title}
    </Typography.Label>
  </Background>
);
