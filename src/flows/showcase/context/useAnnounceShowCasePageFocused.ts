import { useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback } from 'react';
import { focusedShowCasePageKey$ } from './focusedShowCasePageKey$';

export const useAnnounceShowCasePageFocused = () => {
  const { key } = useRoute();
  useFocusEffect(
    useCallback(() => {
      focusedShowCasePageKey$.next(key);
      return () => {
        // A show page that opens over this one may have announced itself first.
        if (focusedShowCasePageKey$.value === key) focusedShowCasePageKey$.next(null);
      };
    }, [key]),
  );
};
