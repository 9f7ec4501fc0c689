import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

/** Dimensions of the list of found accounts, for a pane of the given width. */
export const useAccountSearchResultsLayout = (width: number) => {
  const { rpx } = useResponsiveContext();
  const containerPadding = rpx(10);
  return {
    margin: rpx(10),
    containerPadding,
    avatarSize: Math.max(60, rpx(60)),
    cellWidth: width - 2 * containerPadding,
    cellHeight: rpx(100),
    cornerRadius: rpx(16),
  };
};
