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
  /** Read only on mount and unmount: if a rotation turns the dialog into a page in between, the focus doesn't move. */
  const takesFocus = usePersistFn(() => isDialog);
  // A layout effect, so that Escape works as soon as the dialog is visible.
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
