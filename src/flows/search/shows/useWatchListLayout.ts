import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

/** Dimensions of the watchlist's cards, for a column of the given width. */
export const useWatchListLayout = (width: number) => {
  const { rpx } = useResponsiveContext();
  const isMobileLayout = useIsMobileLayout();
  // On phone layouts a cut-off card at the edge shows that the row can be scrolled.
  const numberOfColumns = isMobileLayout ? 2.75 : 5;
  const containerPadding = rpx(10);
  const margin = rpx(8);
  const usableWidth = width - (isMobileLayout ? 1 : 2) * containerPadding;
  const cellWidth = Math.round((usableWidth + margin) / numberOfColumns - margin);
  return {
    numberOfColumns,
    containerPadding,
    margin,
    cellWidth,
    cellHeight: Math.round((cellWidth * 21) / 13),
    contentWidth: Math.round(numberOfColumns) * (cellWidth + margin),
    cornerRadius: rpx(12),
  };
};
