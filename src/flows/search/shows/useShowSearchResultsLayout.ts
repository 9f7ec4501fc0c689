import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

/** The measures of the found shows in a column of that width. */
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
