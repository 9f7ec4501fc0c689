import { BlurView } from 'expo-blur';
import type { ReactNode } from 'react';
import { Platform, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

export interface AnyVideoActionButtonProps {
  onPress?: () => void;
  disabled?: boolean;
  bgColor?: string;
  style?: StyleProp<ViewStyle>;
}

interface AnyVideoActionProps extends AnyVideoActionButtonProps {
  /** The button's accessibility label. */
  label: string;
  /** The icon. */
  children: ReactNode;
}

const Background = Platform.OS === 'web' ? View : BlurView;

/** A round button over a video. */
export const AnyVideoAction = ({
  label,
  onPress,
  disabled,
  bgColor = 'rgba(0, 0, 0, 0.3)',
  style,
  children,
}: AnyVideoActionProps) => {
  const { rpx } = useResponsiveContext();
  const side = rpx(50);
  return (
    <Background style={[styles.round, { width: side, height: side, borderRadius: side / 2 }, style]}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={label}
        onPress={onPress}
        disabled={disabled}
        style={[styles.press, { backgroundColor: bgColor }]}
      >
        {children}
      </TouchableOpacity>
    </Background>
  );
};

const styles = StyleSheet.create({
  round: { overflow: 'hidden' },
  press: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
