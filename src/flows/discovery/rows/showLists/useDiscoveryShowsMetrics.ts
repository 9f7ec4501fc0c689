import { useMemo } from 'react';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

export const useDiscoveryShowsMetrics = ({ showText = true, numberOfLines = 1 } = {}) => {
  const { rpx, dimens } = useResponsiveContext();
  const imageWidth = rpx(130);
  const imageHeight = rpx(210);
  const margin = rpx(10);
  const textMarginTop = rpx(5);
  const textLineHeight = rpx(12);
  const textHeight = textLineHeight * numberOfLines;
  const itemWidth = imageWidth + margin;
  const itemHeight = imageHeight + (showText ? textMarginTop + textHeight : 0);
  const itemSize = useMemo(() => ({ width: itemWidth, height: itemHeight }), [itemWidth, itemHeight]);
  const numberOfContentLoaders = Math.round(dimens.width / itemWidth) + 1;
  return {
    containerPadding: rpx(10),
    imageWidth,
    imageHeight,
    margin,
    textMarginTop,
    itemWidth,
    textLineHeight,
    textHeight,
    itemHeight,
    itemSize,
    numberOfLines,
    numberOfContentLoaders,
    contentLoaderContainerWidth: numberOfContentLoaders * itemWidth,
    borderRadius: rpx(13),
  };
};
