import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { BackArrowIcon } from './BackArrowIcon';
import { TouchableOnce } from './TouchableOnce';
import { useLeaveScreen } from './useLeaveScreen';

interface BackButtonProps {
  /** Called before the button closes the screen. The callback needn't navigate itself. */
  onGoBack?: () => void;
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
  children?: ReactNode;
  fill?: string;
  iconSize?: number;
}

export const BackButton = memo(
  ({ onGoBack, style, disabled, children, fill, iconSize = 24 }: BackButtonProps) => (
    <TouchableOnce
      aria-label="Back"
      onPress={useLeaveScreen(onGoBack)}
      disabled={disabled}
      style={[styles.button, style]}
    >
      {children ?? <BackArrowIcon fill={fill} size={iconSize} />}
    </TouchableOnce>
  ),
);

const styles = StyleSheet.create({
  button: { minWidth: 40, minHeight: 40, alignItems: 'center', justifyContent: 'center' },
});
