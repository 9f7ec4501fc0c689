import { StackActions, useRoute } from '@react-navigation/native';
import { usePersistFn } from '@/services/async/usePersistFn';
import { usePurchaseNavigation } from './usePurchaseNavigation';

/** Returns a function that removes the calling screen from its stack, with all above it. */
export const useLeaveFromHere = () => {
  const { key } = useRoute();
  const navigation = usePurchaseNavigation();
  return usePersistFn(() => {
    const { routes } = navigation.getState();
    const here = routes.findIndex((route) => route.key === key);
    if (here >= 0) navigation.dispatch(StackActions.pop(routes.length - here));
  });
};
