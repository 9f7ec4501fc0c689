import { useMemo } from 'react';
import { computeGridLayoutItemSize } from '@/components/layout/gridLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

const ASPECT_RATIO = 71 / 42;
const WIDEST_IN_LIST = 650;

/** Sizes of the event cards, in a row or, with `fullListMode`, in the one-column list of all events. */
export const useDiscoveryFeaturedEventsMetrics = ({ fullListMode = false } = {}) => {
  const { rpx, dimens, isMobile } = useResponsiveContext();
  const margin = rpx(10);
  const fullWidth = dimens.width - 2 * margin;
  const [columnWidth] = computeGridLayoutItemSize({
    gridWidth: dimens.width,
    numberOfColumns: 3.2,
    gridPadding: margin / 2,
    cellMargin: margin / 2,
    aspectRatio: ASPECT_RATIO,
    maxWidth: Math.round(1.1 * rpx(355)),
  });
  const wideWidth = fullListMode ? Math.min(fullWidth, WIDEST_IN_LIST) : columnWidth;
  const cardWidth = isMobile ? fullWidth : wideWidth;
  const cardHeight = cardWidth / ASPECT_RATIO;
  const itemWidth = isMobile || fullListMode ? dimens.width : cardWidth + margin;
  const itemSize = useMemo(() => ({ width: itemWidth, height: cardHeight }), [itemWidth, cardHeight]);
  return { margin, cardWidth, cardHeight, itemWidth, itemSize, borderRadius: rpx(12) };
};
