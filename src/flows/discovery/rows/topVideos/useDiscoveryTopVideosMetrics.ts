import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

/** Dimensions of a row of portrait cards, with space for text of the given height below each. */
export const useDiscoveryTopVideosMetrics = (textHeight: number) => {
  const { rpx, dimens } = useResponsiveContext();
  const imageWidth = rpx(158);
  const imageHeight = rpx(246);
  const itemSize = { width: imageWidth + rpx(10), height: imageHeight + rpx(5) + rpx(textHeight) };
  const numberOfContentLoaders = Math.round(dimens.width / itemSize.width) + 1;
  return {
    containerPadding: rpx(10),
    imageWidth,
    imageHeight,
    itemSize,
    borderRadius: rpx(15),
    numberOfContentLoaders,
    contentLoaderContainerWidth: numberOfContentLoaders * itemSize.width,
  };
};
