import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Center } from '@/components/layout/Center';
import { dropShadow } from '@/components/layout/dropShadow';

interface BadgeRoundButtonProps {
  'aria-label': string;
  onPress: () => void;
  size: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export const BadgeRoundButton = ({ size, style, ...button }: BadgeRoundButtonProps) => (
  <Center.Touchable
    accessibilityRole="button"
    hitSlop={10}
    {...button}
    style={[styles.button, { width: size, height: size, borderRadius: size / 2 }, style]}
  />
);

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    backgroundColor: 'white',
    ...dropShadow(0, 2, 8, 'rgba(30, 16, 60, 0.16)'),
  },
});
