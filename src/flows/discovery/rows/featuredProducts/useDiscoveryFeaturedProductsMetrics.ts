import { useMemo } from 'react';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

export const useDiscoveryFeaturedProductsMetrics = () => {
  const { rpx, dimens } = useResponsiveContext();
  const imageSize = rpx(160);
  const textHeight = rpx(28);
  const numberOfLines = 2;
  const textMarginTop = rpx(2);
  const sellerHeight = rpx(25);
  const itemWidth = imageSize + rpx(10);
  const itemHeight = imageSize + textMarginTop + textHeight + sellerHeight;
  const itemSize = useMemo(() => ({ width: itemWidth, height: itemHeight }), [itemWidth, itemHeight]);
  const numberOfContentLoaders = Math.round(dimens.width / itemWidth) + 1;
  return {
    containerPadding: rpx(10),
    borderRadius: rpx(16),
    imageSize,
    numberOfLines,
    textLineHeight: textHeight / numberOfLines,
    textMarginTop,
    sellerHeight,
    itemSize,
    numberOfContentLoaders,
    contentLoaderContainerWidth: numberOfContentLoaders * itemWidth,
  };
};
