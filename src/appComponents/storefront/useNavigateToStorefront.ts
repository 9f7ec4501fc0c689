import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import type { HomeTabParamList } from '@/components/navigation/routes';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { usePersistFn } from '@/services/async/usePersistFn';

/**
 * Returns a function that opens the seller's own storefront: a tab of the main page on phone layouts, otherwise a page
 * of its own.
 */
export const useNavigateToStorefront = () => {
  const rootNavigation = useRootNavigation();
  const isMobile = useIsMobileLayout();
  return usePersistFn((params: HomeTabParamList['user'] = {}, forceStorefrontRoute = false) => {
    if (!isMobile || forceStorefrontRoute) rootNavigation.navigate('storefront');
    else rootNavigation.navigate('home', { screen: 'user', params }, { pop: true });
  });
};
