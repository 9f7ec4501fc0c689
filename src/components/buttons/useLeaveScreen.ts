import { StackActions, useNavigation } from '@react-navigation/native';
import { useSafeNavBack } from '@/components/navigation/useSafeNavBack';

/** Returns a function that closes the current screen. If there is none beneath it, the home page opens. */
export const useLeaveScreen = (onGoBack?: () => void) => {
  const navigation = useNavigation();
  const goHome = useSafeNavBack({ fallbackToHome: true });
  return () => {
    onGoBack?.();
    if (navigation.canGoBack()) navigation.dispatch(StackActions.pop());
    else goHome();
  };
};
