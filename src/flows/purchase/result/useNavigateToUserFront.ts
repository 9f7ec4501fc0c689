import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import type { HomeTabParamList } from '@/components/navigation/routes';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { usePersistFn } from '@/services/async/usePersistFn';

/** Opens the user's own page: a tab of the main page on phone layouts, a page of its own on wide ones. */
export const useNavigateToUserFront = () => {
  const rootNavigation = useRootNavigation();
  const isMobile = useIsMobileLayout();
  return usePersistFn((params: HomeTabParamList['user'] = {}, isWide = !isMobile) => {
    if (isWide) rootNavigation.navigate('me');
    else rootNavigation.navigate('home', { screen: 'user', params }, { pop: true });
  });
};
