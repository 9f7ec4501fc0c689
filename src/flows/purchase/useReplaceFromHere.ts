import { CommonActions, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import type { ShowCaseActionParamList } from '@/appComponents/showSheet/ShowCaseActionParamList';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useStableRef } from '@/services/observables/useStableRef';
import { currentUserId } from '@/services/session/currentUserId';
import { currentUserId$ } from '@/services/session/currentUserId$';
import { useHasMovedOn } from './useHasMovedOn';
import { useOpenResultLater } from './useOpenResultLater';
import { usePurchaseNavigation } from './usePurchaseNavigation';

/**
 * Returns a function that checks whether the current user was already signed in while the calling page was open. There
 * can be several such users, since a guest who creates an account has another id for a moment.
 */
const useHasUsedPage = () => {
  const users = useStableRef(() => new Set<string | undefined>());
  useEffect(() => {
    const following = currentUserId$.subscribe((uid) => uid && users.add(uid));
    return () => following.unsubscribe();
  }, [users]);
  return () => users.has(currentUserId());
};

/**
 * Replaces the calling screen and all above it with another page, so that the buyer can't go back to them. If the buyer
 * has gone elsewhere meanwhile, only the calling screen is removed, and the page opens later. If another user has
 * signed in since, nothing happens.
 */
export const useReplaceFromHere = () => {
  const { key } = useRoute();
  const navigation = usePurchaseNavigation();
  const hasMovedOn = useHasMovedOn();
  const openResultLater = useOpenResultLater();
  const hasUsedPage = useHasUsedPage();
  return usePersistFn(
    <Name extends keyof ShowCaseActionParamList>(name: Name, params: ShowCaseActionParamList[Name]) => {
      if (!hasUsedPage()) return;
      if (hasMovedOn()) {
        navigation.dispatch((state) => {
          const routes = state.routes.filter((route) => route.key !== key);
          return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
        });
        openResultLater(name, params);
        return;
      }
      navigation.dispatch((state) => {
        const { routes } = state;
        const here = routes.findIndex((route) => route.key === key);
        const kept = here < 0 ? routes.slice(0, -1) : routes.slice(0, here);
        return CommonActions.reset({ ...state, routes: [...kept, { name, params }], index: kept.length });
      });
    },
  );
};
