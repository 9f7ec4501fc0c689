import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { giveFocusBack, takeFocus, takeLostFocus } from './focusTrail';
import type { usePageFocus as onPhones } from './usePageFocus';

/** Focuses a page when it comes to the front. If the user didn't open it, only when nothing else has the focus. */
export const usePageFocus: typeof onPhones = (isOpenedByUser) => {
  const page = useRef<View & HTMLElement>(null);
  const isInFront = useIsFocused();
  useEffect(() => {
    if (!page.current || !isInFront) return;
    if (isOpenedByUser.current) takeFocus(page.current);
    else takeLostFocus(page.current);
    isOpenedByUser.current = false;
  }, [isInFront, isOpenedByUser]);
  useEffect(() => giveFocusBack, []);
  return page;
};
