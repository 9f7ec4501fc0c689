import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

export const kFineColor = '#17BC32';
export const kMissingColor = '#E90D0D';

/** A row with a green border, or a red one while something is missing. */
export const StatusRow = ({ isFine, children }: { isFine: boolean; children: ReactNode }) => {
  const { rpx } = useResponsiveContext();
  const borderColor = isFine ? kFineColor : kMissingColor;
  return (
    <View style={[styles.row, { borderColor, borderRadius: rpx(12), padding: rpx(14), gap: rpx(12) }]}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', borderWidth: 1 } });
