/*
 * Draws the pill-shaped button at the bottom of a setup page. Loading adds a spinner before the
 * text and sets aria-busy but doesn't disable the button, so the caller has to ignore presses
 * meanwhile, as useRovantaOnboardingBottomAction does.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { TouchableOnce } from '@/components/buttons/TouchableOnce';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';

interface BottomActionButtonProps {
  text: string;
  loading?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

export const BottomActionButton = ({ text, loading, disabled, onPress }: BottomActionButtonProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <TouchableOnce
      aria-busy={loading}
      disabled={disabled}
      onPress={onPress}
      style={[styles.pill, { height: rpx(48), borderRadius: rpx(24), gap: rpx(8) }, disabled && styles.faded]}
    >
      {loading && <ActivityIndicator size="small" color={Colors.White} />}
      <Typography.Text bold size={rpx(15)} opacity={disabled ? 0.5 : 1}>
        {text}
      </Typography.Text>
    </TouchableOnce>
  );
};

/**
 * `faded` appends 66 as a hex alpha, about 40% (102 of 255), which needs Colors.Purple to be a
 * six-digit hex colour.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.Purple,
  },
  faded: { backgroundColor: `${Colors.Purple}66` },
});
