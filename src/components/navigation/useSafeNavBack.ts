import { useNavigation } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { discard, useDrafts } from '@/components/modals/drafts';
import { EnclosingSheetContext } from './EnclosingSheetContext';
import { useRootNavigation } from './useRootNavigation';

/** Goes back. With `fallbackToHome`, a page with nothing beneath it (opened by URL) closes its sheet or leads home. */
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
