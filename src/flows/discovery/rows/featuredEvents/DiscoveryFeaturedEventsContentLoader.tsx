import { memo } from 'react';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { ShimmerDrawing } from '@/components/placeholders/ShimmerDrawing';
import type { ContentLoaderProps } from '@/flows/discovery/rows/DiscoveryContentProviderBase';
import { useDiscoveryContentLoader } from '@/flows/discovery/rows/loaders/useDiscoveryContentLoader';
import { useDiscoveryFeaturedEventsMetrics } from './useDiscoveryFeaturedEventsMetrics';

export const DiscoveryFeaturedEventsContentLoader = memo(({ containerWidth }: ContentLoaderProps) => {
  const { dimens, isMobile } = useResponsiveContext();
  const { bgColor, fgColor } = useDiscoveryContentLoader();
  const { cardWidth, cardHeight, itemWidth, margin, borderRadius } = useDiscoveryFeaturedEventsMetrics();
  const count = isMobile ? 1 : Math.round(dimens.width / itemWidth) + 1;
  return (
    <ShimmerDrawing
      key={containerWidth}
      width={containerWidth}
      height={cardHeight}
      shapes={Array.from({ length: count }, (_, index) => ({
        x: margin + index * (margin + cardWidth),
        y: 0,
        width: cardWidth,
        height: cardHeight,
        radius: borderRadius,
      }))}
      bgColor={bgColor}
      fgColor={fgColor}
    />
  );
});
