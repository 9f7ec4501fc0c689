import { useEffect, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import { usePersistFn } from '@/services/async/usePersistFn';
import { giveFocusBack, takeFocus } from './focusTrail';
import { dismissals } from './followKeyboard';
import { isOnView } from './reach';
import type { useDialogFocus as onPhones } from './useDialogFocus';

export const useDialogFocus: typeof onPhones = (onEscape, isDialog = true) => {
  const ref = useRef<View & HTMLElement>(null);
  const dismiss = usePersistFn(() => onEscape?.());
  /** Asked as it comes and goes. In between a turned window may make a page of it, which moves no focus. */
  const takesFocus = usePersistFn(() => isDialog);
  // Whoever sees it can press Escape.
  useLayoutEffect(() => {
    if (ref.current) dismissals.set(ref.current, dismiss);
  }, [dismiss]);
  useEffect(() => {
    const dialog = ref.current;
    if (!dialog) return;
    if (takesFocus() && isOnView(dialog)) takeFocus(dialog);
    return () => {
      if (takesFocus()) giveFocusBack();
    };
  }, [takesFocus]);
  return ref;
};
