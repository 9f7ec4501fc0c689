import { useMemo } from 'react';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

/** The box of an `Input`, for cells that stand beside one. */
export const useInputMetrics = () => {
  const { rpx } = useResponsiveContext();
  return useMemo(
    () => ({ borderRadius: rpx(8), padding: rpx(11), borderWidth: 1, contentHeight: rpx(20) }),
    [rpx],
  );
};
