import { type PropsWithChildren, useMemo } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { Colors } from '@/components/look/Colors';
import { useTheme } from '@/components/look/useTheme';
import { ButtonTextStyleProvider } from './ButtonTextStyleProvider';
import { isLightColor } from './isLightColor';
import { TouchableOnce } from './TouchableOnce';
import { useButtonStylePresets } from './useButtonStylePresets';

export type ButtonVariantProps = PropsWithChildren<{
  onPress?: () => void;
  disabled?: boolean;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
  /** For a title that can't be read aloud. */
  'aria-label'?: string;
}>;

/** The frame of the app's standard buttons: a pill. */
export const ButtonVariant = ({
  onPress,
  disabled,
  backgroundColor,
  style,
  textStyle,
  testID,
  'aria-label': label,
  children,
}: ButtonVariantProps) => {
  const { primaryDarkColor } = useTheme().colors;
  const { normalStyle, normalTextStyle } = useButtonStylePresets();
  const shownBackground = backgroundColor ?? primaryDarkColor;
  const textColor = !disabled && isLightColor(shownBackground) ? Colors.Black : Colors.White;
  const shownTextStyle = useMemo(
    () => [normalTextStyle, { color: textColor }, textStyle],
    [normalTextStyle, textColor, textStyle],
  );
  return (
    <ButtonTextStyleProvider style={shownTextStyle}>
      <TouchableOnce
        aria-label={label}
        testID={testID}
        onPress={onPress}
        disabled={disabled}
        style={[normalStyle, { backgroundColor: disabled ? Colors.DisabledSolid : shownBackground }, style]}
      >
        {children}
      </TouchableOnce>
    </ButtonTextStyleProvider>
  );
};
