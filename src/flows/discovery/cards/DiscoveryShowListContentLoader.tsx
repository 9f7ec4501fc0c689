/*
 * Draws grey shapes where the title and cards of a show row will appear. The sizes come from
 * `useDiscoveryShowListMetrics`, the same hook that describes the real row, so the content
 * shouldn't jump when it replaces the placeholder.
 */
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { RowLoader } from '@/flows/discovery/rows/loaders/RowLoader';
import { useDiscoveryContentLoader } from '@/flows/discovery/rows/loaders/useDiscoveryContentLoader';
import { useDiscoveryShowListMetrics } from './useDiscoveryShowListMetrics';

interface DiscoveryShowListContentLoaderProps {
  containerWidth: number;
  style?: StyleProp<ViewStyle>;
}

/** The placeholder of a titled row of show cards. */
export const DiscoveryShowListContentLoader = memo((props: DiscoveryShowListContentLoaderProps) => {
  const row = useDiscoveryShowListMetrics();
  const { titleHeight, titleContainerHeight } = useDiscoveryContentLoader();
  const { imageWidth, imageHeight, itemSize, numberOfContentLoaders, borderRadius } = row;
  // With cards 150 wide, the title bar is 127.5 wide; a radius of half its height rounds its ends.
  const title = { x: 0, y: 0, width: 0.85 * imageWidth, height: titleHeight, radius: titleHeight / 2 };
  // Cards start one `itemSize.width` apart, which includes the margin, but are drawn `imageWidth`
  // wide, so the margin stays visible as a gap.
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
