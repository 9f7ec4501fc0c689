import { useNavigation } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { discard, useDrafts } from '@/components/modals/drafts';
import { EnclosingSheetContext } from './EnclosingSheetContext';
import { useRootNavigation } from './useRootNavigation';

/**
 * Returns a function that goes back. If there is no earlier page, as after opening a URL, `fallbackToHome` closes the
 * sheet around the page, or opens the home page if there is no sheet.
 */
export const useSafeNavBack = ({ fallbackToHome = false }: { fallbackToHome?: boolean } = {}) => {
  const navigation = useNavigation();
  const root = useRootNavigation();
  const sheet = useContext(EnclosingSheetContext);
  const drafts = useDrafts();
  return useCallback(() => {
    if (!fallbackToHome || navigation.canGoBack()) navigation.goBack();
    else
      discard(drafts, () => {
        if (sheet?.current) sheet.current.finish();
        else root.replace('home');
      });
  }, [fallbackToHome, navigation, root, sheet, drafts]);
};
