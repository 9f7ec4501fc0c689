import { memo } from 'react';
import type { ContentLoaderProps } from '@/flows/discovery/rows/DiscoveryContentProviderBase';
import { RowLoader } from '@/flows/discovery/rows/loaders/RowLoader';
import { useDiscoveryContentLoader } from '@/flows/discovery/rows/loaders/useDiscoveryContentLoader';
import { useDiscoveryTopVideosMetrics } from './useDiscoveryTopVideosMetrics';

/** The placeholder of a titled row of videos. */
export const DiscoveryTopVideosContentLoader = memo((props: ContentLoaderProps) => {
  const row = useDiscoveryTopVideosMetrics(28);
  const { titleHeight, titleContainerHeight } = useDiscoveryContentLoader();
  const { imageWidth, imageHeight, itemSize, numberOfContentLoaders, borderRadius } = row;
  const title = { x: 0, y: 0, width: 0.85 * imageWidth, height: titleHeight, radius: titleHeight / 2 };
  const cards = Array.from({ length: numberOfContentLoaders }, (_, index) => ({
    x: index * itemSize.width,
    y: titleContainerHeight,
    width: imageWidth,
    height: imageHeight,
    radius: borderRadius,
  }));
  return (
    <RowLoader
      {...props}
      width={row.contentLoaderContainerWidth}
      height={itemSize.height + titleContainerHeight}
      containerPadding={row.containerPadding}
      shapes={[title, ...cards]}
    />
  );
});
