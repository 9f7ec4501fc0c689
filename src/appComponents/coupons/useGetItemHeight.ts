import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

/** The height of a `PromoCodeCell` with a picture of this size. */
export const useGetItemHeight = (imageSize: number) => {
  const { rpx } = useResponsiveContext();
  return imageSize + rpx(2) + 2 * rpx(14);
};
