import { StackActions } from '@react-navigation/native';
import type { OrderStackParamList } from '@/components/navigation/routes';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { usePersistFn } from '@/services/async/usePersistFn';

type OrderPage = {
  [Screen in keyof OrderStackParamList]: { screen: Screen; params: OrderStackParamList[Screen] };
}[keyof OrderStackParamList];

/** Opens a page of the orders flow: within that flow if the caller is part of it, otherwise as a new one. */
export const useOpenOrderPage = () => {
  const navigation = useAppModalNavigation();
  return usePersistFn((page: OrderPage) => {
    const isInFlow = navigation.getState().routeNames.some((name: string) => name === page.screen);
    navigation.dispatch(
      isInFlow ? StackActions.push(page.screen, page.params) : StackActions.push('ordersFlow', page),
    );
  });
};
