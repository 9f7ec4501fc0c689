import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

export const useCountDownDefaultSize = () => {
  const { rpx } = useResponsiveContext();
  return { width: rpx(240), height: rpx(70) };
};
