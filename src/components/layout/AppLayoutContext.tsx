import { createContext, type PropsWithChildren, useMemo } from 'react';
import { Platform, useWindowDimensions } from 'react-native';
import { type EdgeInsets, useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Rpx } from './ResponsiveContextProvider';
import { useIsMobileLayout } from './useIsMobileLayout';
import { useResponsiveContext } from './useResponsiveContext';

/** The frame that the app draws its pages in. */
export interface AppLayout {
  rpx: Rpx;
  safeAreaInsets: EdgeInsets;
  isMobileLayout: boolean;
  isMobileWeb: boolean;
  /** The column at the left of wide layouts. */
  mainNavStatus: 'hidden' | 'collapsed' | 'expanded';
  mainNavWidth: number;
  headerHeight: number;
  mainContentWidth: number;
  mainContentHeight: number;
  vw: number;
  vh: number;
}

/** The widest window whose column shows icons alone. */
const WIDEST_COLLAPSED = 1260;
const navWidths = { hidden: 0, collapsed: 72, expanded: 220 };

// Every page stands inside the provider; outside it there is no frame to speak of.
export const AppLayoutContext = createContext(undefined as unknown as AppLayout);

export const AppLayoutProvider = ({ children }: PropsWithChildren) => {
  const isMobileLayout = useIsMobileLayout();
  const { rpx } = useResponsiveContext();
  const { width: vw, height: vh } = useWindowDimensions();
  const { top, right, bottom, left } = useSafeAreaInsets();
  // Every page reads this: it changes only when the frame does.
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
