import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { RowLoader } from '@/flows/discovery/rows/loaders/RowLoader';
import { useDiscoveryShowsMetrics } from './useDiscoveryShowsMetrics';

interface DiscoveryShowsContentLoaderProps {
  containerWidth: number;
  style?: StyleProp<ViewStyle>;
}

export const DiscoveryShowsContentLoader = memo((props: DiscoveryShowsContentLoaderProps) => {
  const { imageWidth, imageHeight, itemSize, containerPadding, borderRadius, ...row } =
    useDiscoveryShowsMetrics();
  return (
    <RowLoader
      {...props}
      width={row.contentLoaderContainerWidth}
      height={itemSize.height}
      containerPadding={containerPadding}
      shapes={Array.from({ length: row.numberOfContentLoaders }, (_, index) => ({
        x: index * itemSize.width,
        y: 0,
        width: imageWidth,
        height: imageHeight,
        radius: borderRadius,
      }))}
    />
  );
});
