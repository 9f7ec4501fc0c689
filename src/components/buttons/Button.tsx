import type { ReactNode } from 'react';
import { ActivityIndicator, type StyleProp, Text, type TextStyle, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { useTheme } from '@/components/look/useTheme';
import { ButtonVariant, type ButtonVariantProps } from './ButtonVariant';
import { isLightColor } from './isLightColor';
import { useButtonStylePresets } from './useButtonStylePresets';

export interface ButtonProps extends Omit<ButtonVariantProps, 'children'> {
  title?: string;
  loading?: boolean;
  icon?: ReactNode;
  /** White text even on a light background. */
  whiteText?: boolean;
  /** Replaces the label's own style; `textStyle` is laid over it. */
  normalTextStyle?: StyleProp<TextStyle>;
}

export const Button = ({
  title,
  loading = false,
  disabled = false,
  icon,
  backgroundColor,
  whiteText,
  textStyle,
  normalTextStyle,
  ...frame
}: ButtonProps) => {
  const { rpx } = useResponsiveContext();
  const { primaryDarkColor } = useTheme().colors;
  const presets = useButtonStylePresets();
  const isBlack = !whiteText && !disabled && isLightColor(backgroundColor ?? primaryDarkColor);
  const color = isBlack ? Colors.Black : Colors.White;
  return (
    <ButtonVariant {...frame} backgroundColor={backgroundColor} disabled={disabled || loading}>
      {icon && <View style={{ marginRight: rpx(10) }}>{icon}</View>}
      {loading && (
        <ActivityIndicator size="small" color={color} style={{ marginLeft: rpx(-12), marginRight: rpx(4) }} />
      )}
      <Text
        numberOfLines={1}
        style={[
          normalTextStyle ?? presets.normalTextStyle,
          { marginRight: loading ? rpx(-12) : 0, color },
          textStyle,
        ]}
      >
        {title}
      </Text>
    </ButtonVariant>
  );
};
