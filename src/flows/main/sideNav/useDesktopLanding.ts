import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { TabActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { isDesktopBrowser } from '@/components/layout/isDesktopBrowser';
import { usePersistFn } from '@/services/async/usePersistFn';
import { getInitialPath } from '@/services/linking/initialUrlState';

type TabBar = Pick<BottomTabBarProps, 'state' | 'navigation'>;

/** The tabs that somebody has landed in. The column comes back each time that a narrowed window grows again. */
let landedIn: string | undefined;

/** Whoever opens the site's root at a desk goes on to the shop; what searches the web stays at the root. */
export const useDesktopLanding = ({ state, navigation }: TabBar) => {
  const land = usePersistFn(() => {
    if (landedIn === state.key) return;
    landedIn = state.key;
    const shop = state.routes.find(({ name }) => name === 'shop');
    const isLanding =
      state.index === 0 &&
      isDesktopBrowser() &&
      getInitialPath() === '/' &&
      !/bot/i.test(navigator.userAgent);
    // `navigate` would also close a page that was opened over the tabs in the meantime.
    if (shop && isLanding) navigation.dispatch(TabActions.jumpTo(shop.name, shop.params));
  });
  useEffect(() => {
    const timer = setTimeout(land, 300);
    return () => clearTimeout(timer);
  }, [land]);
};
