import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { RowLoader } from '@/flows/discovery/rows/loaders/RowLoader';
import { useAvailableShowsMetrics } from './useAvailableShowsMetrics';

interface AvailableShowsContentLoaderProps {
  containerWidth: number;
  style?: StyleProp<ViewStyle>;
}

export const AvailableShowsContentLoader = memo((props: AvailableShowsContentLoaderProps) => {
  const { avatarSize, containerPadding, itemSize, ...row } = useAvailableShowsMetrics();
  return (
    <RowLoader
      {...props}
      width={row.contentLoaderContainerWidth}
      height={itemSize.height}
      containerPadding={containerPadding}
      shapes={Array.from({ length: row.numberOfContentLoaders }, (_, index) => ({
        x: index * itemSize.width,
        y: 0,
        width: avatarSize,
        height: avatarSize,
        radius: avatarSize / 2,
      }))}
    />
  );
});
