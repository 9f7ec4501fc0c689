import { CommonActions, useRoute } from '@react-navigation/native';
import type { ShowCaseActionParamList } from '@/appComponents/showSheet/ShowCaseActionParamList';
import { usePersistFn } from '@/services/async/usePersistFn';
import { usePurchaseNavigation } from './usePurchaseNavigation';

/** Puts a page in the place of the calling screen and of all above it: no way leads back to them. */
export const useReplaceFromHere = () => {
  const { key } = useRoute();
  const navigation = usePurchaseNavigation();
  return usePersistFn(
    <Name extends keyof ShowCaseActionParamList>(name: Name, params: ShowCaseActionParamList[Name]) =>
      navigation.dispatch((state) => {
        const here = state.routes.findIndex((route) => route.key === key);
        const kept = here < 0 ? state.routes.slice(0, -1) : state.routes.slice(0, here);
        return CommonActions.reset({ ...state, routes: [...kept, { name, params }], index: kept.length });
      }),
  );
};
