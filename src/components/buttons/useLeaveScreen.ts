import { StackActions, useNavigation } from '@react-navigation/native';
import { useSafeNavBack } from '@/components/navigation/useSafeNavBack';

/** Takes one screen off the stack that holds the caller; a page with nothing beneath it leads home. */
export const useLeaveScreen = (onGoBack?: () => void) => {
  const navigation = useNavigation();
  const goHome = useSafeNavBack({ fallbackToHome: true });
  return () => {
    onGoBack?.();
    if (navigation.canGoBack()) navigation.dispatch(StackActions.pop());
    else goHome();
  };
};
