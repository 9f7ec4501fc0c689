import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { afterInteractions } from '@/components/snackbar/afterInteractions';
import { useDiscoveryContext } from '@/flows/discovery/contexts/useDiscoveryContext';
import { usePersistFn } from '@/services/async/usePersistFn';
import { isDebugEnabled, makeDebug } from '@/services/debug';
import { isWeb } from '@/services/environment';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import type { NavItem } from './navItems';

const debug = makeDebug('discovery', isDebugEnabled('discovery'));

/** Goes to the home or to a category. */
export const useOpenNavItem = () => {
  const { currentIndex$, currentIndexSharedValue } = useDiscoveryContext();
  const rootStack = useRootNavigation();

  const openInTab = (item: NavItem, index: number) => {
    if (index !== currentIndex$.value) {
      currentIndex$.next(index);
      currentIndexSharedValue.value = index;
    }
    const categoryUrlCode = item.type === 'category' ? item.urlCode : undefined;
    const discovery = { screen: 'discovery', params: { categoryUrlCode } } as const;
    if (isWeb) rootStack.replace('home', discovery);
    else afterInteractions(() => rootStack.navigate('home', discovery));
  };
  const turnPager = (item: NavItem, index: number) => {
    if (isWeb) {
      if (item.type === 'home') rootStack.push('home', undefined);
      else rootStack.push('categoryDiscovery', { categoryId: item.id });
    }
    if (index !== currentIndex$.value) currentIndex$.next(index);
  };
  return usePersistFn((item: NavItem, index: number) => {
    debug('pressed item: %o at %s', item, index);
    if (featureFlags.discoveryPagerViewEnabled) turnPager(item, index);
    else openInTab(item, index);
  });
};
