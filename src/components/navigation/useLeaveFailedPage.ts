import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { useNavBack } from './useNavBack';
import { useSafeNavBack } from './useSafeNavBack';

/**
 * Returns a function for a page that can't load what it should show: goes back, or to the home page if there is nothing
 * beneath. If another page covers the calling page by then, only the calling page is closed.
 */
export const useLeaveFailedPage = () => {
  const navigation = useNavigation();
  const goBack = useSafeNavBack({ fallbackToHome: true });
  const closePage = useNavBack();
  return useCallback(
    () => (navigation.isFocused() ? goBack() : closePage()),
    [navigation, goBack, closePage],
  );
};
