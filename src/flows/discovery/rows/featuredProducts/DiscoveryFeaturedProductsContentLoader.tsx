import { memo } from 'react';
import type { ContentLoaderProps } from '@/flows/discovery/rows/DiscoveryContentProviderBase';
import { RowLoader } from '@/flows/discovery/rows/loaders/RowLoader';
import { useDiscoveryContentLoader } from '@/flows/discovery/rows/loaders/useDiscoveryContentLoader';
import { useDiscoveryFeaturedProductsMetrics } from './useDiscoveryFeaturedProductsMetrics';

export const DiscoveryFeaturedProductsContentLoader = memo((props: ContentLoaderProps) => {
  const { imageSize, itemSize, textLineHeight, textMarginTop, ...row } =
    useDiscoveryFeaturedProductsMetrics();
  const { titleHeight, titleContainerHeight } = useDiscoveryContentLoader();
  const bar = (x: number, y: number, part: number, height: number) => ({
    x,
    y,
    width: part * imageSize,
    height,
    radius: height / 2,
  });
  const textTop = titleContainerHeight + imageSize + textMarginTop;
  const tiles = Array.from(
    { length: row.numberOfContentLoaders },
    (_, index) => index * itemSize.width,
  ).flatMap((x) => [
    { x, y: titleContainerHeight, width: imageSize, height: imageSize, radius: row.borderRadius },
    bar(x, textTop + textLineHeight / 4, 0.9, textLineHeight / 2),
    bar(x, textTop + textLineHeight, 0.7, textLineHeight / 2),
  ]);
  return (
    <RowLoader
      {...props}
      width={row.contentLoaderContainerWidth}
      height={itemSize.height + titleContainerHeight}
      containerPadding={row.containerPadding}
      shapes={[bar(0, 0, 0.85, titleHeight), ...tiles]}
    />
  );
});
