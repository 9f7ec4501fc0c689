import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

/** Width of the conversation list on wide layouts, where a room is shown beside it. */
export const useSessionListWidth = () => {
  const { rpx, dimens } = useResponsiveContext();
  return Math.min(rpx(375), dimens.width * 0.4);
};
