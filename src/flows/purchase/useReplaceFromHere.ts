import { CommonActions, useRoute } from '@react-navigation/native';
import type { ShowCaseActionParamList } from '@/appComponents/showSheet/ShowCaseActionParamList';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useIsElsewhere } from './useIsElsewhere';
import { usePurchaseNavigation } from './usePurchaseNavigation';
import { useTellLater } from './useTellLater';

/**
 * Puts a page in the place of the calling screen and of all above it: no way leads back to them.
 * Whoever is elsewhere by then stays there: only the calling screen goes, and the page opens later.
 */
export const useReplaceFromHere = () => {
  const { key } = useRoute();
  const navigation = usePurchaseNavigation();
  const isElsewhere = useIsElsewhere();
  const tellLater = useTellLater();
  return usePersistFn(
    <Name extends keyof ShowCaseActionParamList>(name: Name, params: ShowCaseActionParamList[Name]) => {
      if (isElsewhere()) {
        navigation.dispatch((state) => {
          const routes = state.routes.filter((route) => route.key !== key);
          return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
        });
        tellLater(name, params);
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
