import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

/** Dimensions of the list of found shows, for a column of the given width. */
export const useShowSearchResultsLayout = (width: number) => {
  const { rpx } = useResponsiveContext();
  const containerPadding = rpx(10);
  return {
    margin: rpx(5),
    containerPadding,
    cellWidth: width - 2 * containerPadding,
    cellHeight: rpx(120),
    cornerRadius: rpx(16),
  };
};
