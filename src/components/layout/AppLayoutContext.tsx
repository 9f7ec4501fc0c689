import { createContext, type PropsWithChildren, useMemo } from 'react';
import { Platform, useWindowDimensions } from 'react-native';
import { type EdgeInsets, useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Rpx } from './ResponsiveContextProvider';
import { useIsMobileLayout } from './useIsMobileLayout';
import { useResponsiveContext } from './useResponsiveContext';

/** Sizes of the window, and of the app's navigation and header around every page. */
export interface AppLayout {
  rpx: Rpx;
  safeAreaInsets: EdgeInsets;
  isMobileLayout: boolean;
  isMobileWeb: boolean;
  /** State of the navigation column at the left of wide layouts. */
  mainNavStatus: 'hidden' | 'collapsed' | 'expanded';
  mainNavWidth: number;
  headerHeight: number;
  mainContentWidth: number;
  mainContentHeight: number;
  vw: number;
  vh: number;
}

/** Up to this window width, the navigation column shows only icons. */
const WIDEST_COLLAPSED = 1260;
const navWidths = { hidden: 0, collapsed: 72, expanded: 220 };

// No real default: every page is inside the provider.
export const AppLayoutContext = createContext(undefined as unknown as AppLayout);

export const AppLayoutProvider = ({ children }: PropsWithChildren) => {
  const isMobileLayout = useIsMobileLayout();
  const { rpx } = useResponsiveContext();
  const { width: vw, height: vh } = useWindowDimensions();
  const { top, right, bottom, left } = useSafeAreaInsets();
  // Memoized, because many pages read this and re-render when it changes.
  const layout = useMemo((): AppLayout => {
    const mainNavStatus = isMobileLayout ? 'hidden' : vw <= WIDEST_COLLAPSED ? 'collapsed' : 'expanded';
    const mainNavWidth = rpx(navWidths[mainNavStatus]);
    const headerHeight = isMobileLayout ? 0 : rpx(68) + top;
    return {
      rpx,
      safeAreaInsets: { top, right, bottom, left },
      isMobileLayout,
      isMobileWeb: isMobileLayout && Platform.OS === 'web',
      mainNavStatus,
      mainNavWidth,
      headerHeight,
      mainContentWidth: vw - mainNavWidth,
      mainContentHeight: vh - headerHeight,
      vw,
      vh,
    };
  }, [isMobileLayout, rpx, vw, vh, top, right, bottom, left]);
  return <AppLayoutContext value={layout}>{children}</AppLayoutContext>;
};
