import type { PropsWithChildren } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';

export const ROUND_BUTTON_SIZE = 50;

interface RoundButtonProps extends PropsWithChildren {
  label: string;
  disabled?: boolean;
  onPress: () => void;
}

/** The look of the two buttons beside the shutter. */
export const RoundButton = ({ label, disabled, onPress, children }: RoundButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-label={label}
    disabled={disabled}
    onPress={() => onPress()}
    style={[styles.button, disabled && styles.disabled]}
  >
    {children}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: {
    width: ROUND_BUTTON_SIZE,
    height: ROUND_BUTTON_SIZE,
    borderRadius: ROUND_BUTTON_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  disabled: { opacity: 0.5 },
});
