import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import {
  ActivityIndicator,
  type StyleProp,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { useTheme } from '@/components/look/useTheme';
import { isLightColor } from './isLightColor';
import { useButtonStylePresets } from './useButtonStylePresets';

interface LinearGradientButtonProps {
  title: string;
  onPress?: () => void;
  disabled?: boolean;
  loading?: boolean;
  linerGradientColors?: string[];
  linerGradientLocations?: [number, number, ...number[]];
  icon?: ReactNode;
  /** White text even on a light background. */
  whiteText?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
}

export const LinearGradientButton = ({
  title,
  onPress,
  disabled = false,
  loading = false,
  linerGradientColors = [],
  linerGradientLocations,
  icon,
  whiteText = disabled,
  style,
  textStyle,
  testID,
}: LinearGradientButtonProps) => {
  const { rpx } = useResponsiveContext();
  const { primaryDarkColor } = useTheme().colors;
  const { normalStyle, normalTextStyle } = useButtonStylePresets();
  const [first = primaryDarkColor, second = first, ...others] = disabled
    ? [Colors.DisabledSolid]
    : linerGradientColors;
  const isPlain = disabled || linerGradientColors.length < 2;
  const color = whiteText || !isLightColor(first) ? Colors.White : Colors.Black;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      testID={testID}
      onPress={onPress}
      disabled={disabled || loading}
    >
      <LinearGradient
        colors={[first, second, ...others]}
        locations={isPlain ? undefined : linerGradientLocations}
        style={[normalStyle, style]}
      >
        {icon && <View style={{ marginRight: rpx(10) }}>{icon}</View>}
        {loading && (
          <ActivityIndicator
            size="small"
            color={color}
            style={{ marginLeft: rpx(-12), marginRight: rpx(4) }}
          />
        )}
        <Text style={[normalTextStyle, { color, marginRight: loading ? rpx(-12) : 0 }, textStyle]}>
          {title}
        </Text>
      </LinearGradient>
    </TouchableOpacity>
  );
};
