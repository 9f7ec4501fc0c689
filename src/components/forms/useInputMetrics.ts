import { useMemo } from 'react';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

/** The sizes of an `Input`'s box, for cells that must match it. */
export const useInputMetrics = () => {
  const { rpx } = useResponsiveContext();
  return useMemo(
    () => ({ borderRadius: rpx(8), padding: rpx(11), borderWidth: 1, contentHeight: rpx(20) }),
    [rpx],
  );
};
