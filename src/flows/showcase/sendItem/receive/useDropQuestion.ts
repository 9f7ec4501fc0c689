import { CommonActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';

/** Once a sent item is accepted or declined, removes the page that asked about it from beneath the payment page. */
export const useDropQuestion = (isAnswered: boolean) => {
  const navigation = useShowCaseActionScreensNavigation();
  useEffect(() => {
    if (!isAnswered) return;
    navigation.dispatch((state) => {
      const routes = state.routes.filter(({ name }) => name !== '_confirmReceivedSendItem');
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
    });
  }, [isAnswered, navigation]);
};
