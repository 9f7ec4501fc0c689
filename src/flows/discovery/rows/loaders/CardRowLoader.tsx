import { RowLoader } from './RowLoader';

interface CardRowLoaderProps {
  containerWidth: number;
  metrics: {
    imageWidth: number;
    imageHeight: number;
    borderRadius: number;
    itemSize: { width: number; height: number };
    containerPadding: number;
    numberOfContentLoaders: number;
    contentLoaderContainerWidth: number;
  };
}

/** The placeholder of a row of plain cards without a title. */
export const CardRowLoader = ({ containerWidth, metrics }: CardRowLoaderProps) => (
  <RowLoader
    containerWidth={containerWidth}
    width={metrics.contentLoaderContainerWidth}
    height={metrics.itemSize.height}
    containerPadding={metrics.containerPadding}
    shapes={Array.from({ length: metrics.numberOfContentLoaders }, (_, index) => ({
      x: index * metrics.itemSize.width,
      y: 0,
      width: metrics.imageWidth,
      height: metrics.imageHeight,
      radius: metrics.borderRadius,
    }))}
  />
);
