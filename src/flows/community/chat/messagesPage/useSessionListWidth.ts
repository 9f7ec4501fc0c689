import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

/** Of the list of conversations where it has a room beside it. */
export const useSessionListWidth = () => {
  const { rpx, dimens } = useResponsiveContext();
  return Math.min(rpx(375), dimens.width * 0.4);
};
