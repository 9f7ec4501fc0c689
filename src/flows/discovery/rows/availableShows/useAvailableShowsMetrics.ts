import { useMemo } from 'react';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

export const useAvailableShowsMetrics = () => {
  const { rpx, dimens } = useResponsiveContext();
  const avatarSize = rpx(70);
  const margin = rpx(10);
  const itemWidth = avatarSize + margin;
  const itemHeight = avatarSize + rpx(10);
  const itemSize = useMemo(() => ({ width: itemWidth, height: itemHeight }), [itemWidth, itemHeight]);
  const numberOfContentLoaders = Math.round(dimens.width / itemWidth) + 1;
  return {
    avatarSize,
    margin,
    containerPadding: rpx(10),
    itemWidth,
    itemHeight,
    itemSize,
    numberOfContentLoaders,
    contentLoaderContainerWidth: numberOfContentLoaders * itemWidth,
  };
};
