import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

interface PlaceholderProps {
  left?: ReactNode;
  right?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** The lines between `left` and `right`. */
  children?: ReactNode;
}

/** A row that is still loading. */
export const Placeholder = ({ left, right, style, children }: PlaceholderProps) => {
  const { rpx } = useResponsiveContext();
  return (
    <View aria-busy aria-label="Loading" style={[styles.row, { gap: rpx(10) }, style]}>
      {left}
      <View style={styles.lines}>{children}</View>
      {right}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  lines: { flex: 1 },
});
