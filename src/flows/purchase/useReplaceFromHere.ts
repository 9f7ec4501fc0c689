import { CommonActions, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import type { ShowCaseActionParamList } from '@/appComponents/showSheet/ShowCaseActionParamList';
import { usePersistFn } from '@/services/async/usePersistFn';
import { usePurchaseNavigation } from './usePurchaseNavigation';

const CHECKOUTS: readonly string[] = [
  '_purchase',
  '_tipJarPurchase',
] satisfies (keyof ShowCaseActionParamList)[];

/**
 * Puts a page in the place of the calling screen and of all above it: no way leads back to them.
 * Whoever is at another checkout by then stays there, and only the calling screen goes.
 */
export const useReplaceFromHere = () => {
  const { key } = useRoute();
  const navigation = usePurchaseNavigation();
  const [openedBefore] = useState(() => navigation.getState().routes.map((route) => route.key));
  return usePersistFn(
    <Name extends keyof ShowCaseActionParamList>(name: Name, params: ShowCaseActionParamList[Name]) =>
      navigation.dispatch((state) => {
        const { routes } = state;
        if (routes.some((route) => CHECKOUTS.includes(route.name) && !openedBefore.includes(route.key))) {
          const others = routes.filter((route) => route.key !== key);
          return CommonActions.reset({ ...state, routes: others, index: others.length - 1 });
        }
        const here = routes.findIndex((route) => route.key === key);
        const kept = here < 0 ? routes.slice(0, -1) : routes.slice(0, here);
        return CommonActions.reset({ ...state, routes: [...kept, { name, params }], index: kept.length });
      }),
  );
};
