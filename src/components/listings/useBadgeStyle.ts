import { useMemo } from 'react';
import type { ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

/** A tag that hangs in the lower left corner of a picture. */
export const useBadgeStyle = (): ViewStyle => {
  const { rpx } = useResponsiveContext();
  return useMemo(
    () => ({
      minWidth: rpx(52),
      minHeight: rpx(24),
      borderRadius: rpx(4),
      borderBottomLeftRadius: rpx(12),
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: rpx(14),
      paddingVertical: rpx(6),
    }),
    [rpx],
  );
};
