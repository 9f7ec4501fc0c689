import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { TabActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { isDesktopBrowser } from '@/components/layout/isDesktopBrowser';
import { usePersistFn } from '@/services/async/usePersistFn';
import { getInitialPath } from '@/services/linking/initialUrlState';

type TabBar = Pick<BottomTabBarProps, 'state' | 'navigation'>;

/** Key of the tab navigator that was handled already: the column mounts again whenever a narrow window is widened. */
let landedIn: string | undefined;

/** Opens the shop tab for desktop visitors who come to the site's root. Search engines' bots stay at the root. */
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
