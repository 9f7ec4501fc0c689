import { useRoute } from '@react-navigation/native';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { whenIdle } from '@/components/snackbar/whenIdle';
import { useDiscoveryContext } from '@/flows/discovery/contexts/useDiscoveryContext';
import { usePersistFn } from '@/services/async/usePersistFn';
import { isDebugEnabled, makeDebug } from '@/services/debug';
import { isWeb } from '@/services/environment';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import { chipLabel, type NavItem } from './navItems';
import { handFocusToChip } from './useChipFocus';

const debug = makeDebug('discovery', isDebugEnabled('discovery'));

/** Returns a function that opens "Home" or a category. */
export const useOpenNavItem = () => {
  const { currentIndex$, currentIndexSharedValue } = useDiscoveryContext();
  const rootStack = useRootNavigation();
  const isOwnPage = useRoute().name === 'categoryDiscovery';

  const openInTab = (item: NavItem, index: number) => {
    if (index !== currentIndex$.value) {
      currentIndex$.next(index);
      currentIndexSharedValue.value = index;
    }
    const categoryUrlCode = item.type === 'category' ? item.urlCode : undefined;
    const discovery = { screen: 'discovery', params: { categoryUrlCode } } as const;
    const open = () => rootStack.navigate('home', discovery);
    if (isWeb && isOwnPage) handFocusToChip(chipLabel(item));
    if (isWeb) open();
    else whenIdle(open);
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
