import { useMemo } from 'react';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

const kSuggestedWidth = 300;
const kSuggestedImageHeight = 460;

export const useFeaturedShowsMetrics = () => {
  const { rpx, dimens } = useResponsiveContext();
  const imageWidth = rpx(kSuggestedWidth);
  const imageHeight = rpx(kSuggestedImageHeight);
  const itemWidth = imageWidth + rpx(8);
  const itemSize = useMemo(() => ({ width: itemWidth, height: imageHeight }), [itemWidth, imageHeight]);
  const numberOfContentLoaders = Math.round(dimens.width / itemWidth) + 1;
  return {
    activeAvatarSize: rpx(50),
    inactiveAvatarSize: rpx(24),
    avatarMargin: rpx(4),
    containerPadding: rpx(10),
    borderRadius: rpx(16),
    imageWidth,
    imageHeight,
    itemSize,
    numberOfContentLoaders,
    contentLoaderContainerWidth: numberOfContentLoaders * itemWidth,
  };
};
