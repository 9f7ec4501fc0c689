import { useAppLayoutContext } from '@/components/layout/useAppLayoutContext';
import { useBottomTabsHeight } from '@/components/layout/useBottomTabsHeight';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

/** Sizes of the parts of a discovery page. */
export const useDiscoveryMetrics = () => {
  const { rpx, safeAreaInsets, vw, vh, mainNavWidth, headerHeight: appHeaderHeight } = useAppLayoutContext();
  const { isMobile } = useResponsiveContext();
  const bottomTabsHeight = useBottomTabsHeight();
  const headerHeight = rpx(44) + Math.max(safeAreaInsets.top, rpx(10));
  const navBarHeight = rpx(58);
  const aroundContent = isMobile ? headerHeight + bottomTabsHeight : safeAreaInsets.bottom;
  return {
    headerHeight,
    navBarHeight,
    bottomTabsHeight,
    mainContentWidth: vw - mainNavWidth,
    mainContentHeight: vh - appHeaderHeight - navBarHeight - aroundContent,
  };
};
