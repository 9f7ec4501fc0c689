import type { PropsWithChildren } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Typography } from '@/components/look/Typography';

export const ROUND_BUTTON_SIZE = 50;
const CAPTION_HEIGHT = 16;

interface RoundButtonProps extends PropsWithChildren {
  label: string;
  /** Written below the icon. */
  caption?: string;
  disabled?: boolean;
  onPress: () => void;
}

/** The look of the two buttons beside the shutter. */
export const RoundButton = ({ label, caption, disabled, onPress, children }: RoundButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-label={label}
    disabled={disabled}
    onPress={() => onPress()}
    style={[styles.button, disabled && styles.disabled]}
  >
    <View style={styles.disc}>{children}</View>
    {caption && (
      <Typography.Text size={12} lineHeight={CAPTION_HEIGHT} color="white" style={styles.caption}>
        {caption}
      </Typography.Text>
    )}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: { alignItems: 'center', width: ROUND_BUTTON_SIZE },
  disc: {
    width: ROUND_BUTTON_SIZE,
    height: ROUND_BUTTON_SIZE,
    borderRadius: ROUND_BUTTON_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  // Takes no height, so that the round icons stay aligned with the shutter.
  caption: { marginBottom: -CAPTION_HEIGHT },
  disabled: { opacity: 0.5 },
});
