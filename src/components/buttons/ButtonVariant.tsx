import { type PropsWithChildren, useMemo } from 'react';
import { type StyleProp, type TextStyle, TouchableOpacity, type ViewStyle } from 'react-native';
import { ignoreSecondPress } from '@/components/actions/ignoreSecondPress';
import { Colors } from '@/components/look/Colors';
import { useTheme } from '@/components/look/useTheme';
import { usePersistFn } from '@/services/async/usePersistFn';
import { ButtonTextStyleProvider } from './ButtonTextStyleProvider';
import { isLightColor } from './isLightColor';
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
  const press = usePersistFn(() => onPress?.(), { decorator: ignoreSecondPress });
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
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={label}
        testID={testID}
        onPress={onPress && press}
        disabled={disabled}
        style={[normalStyle, { backgroundColor: disabled ? Colors.DisabledSolid : shownBackground }, style]}
      >
        {children}
      </TouchableOpacity>
    </ButtonTextStyleProvider>
  );
};
