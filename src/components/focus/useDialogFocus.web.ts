import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { usePersistFn } from '@/services/async/usePersistFn';
import { giveFocusBack, takeFocus } from './focusTrail';
import { dismissals } from './followKeyboard';
import { isOnView } from './reach';
import type { useDialogFocus as onPhones } from './useDialogFocus';

export const useDialogFocus: typeof onPhones = (onEscape) => {
  const ref = useRef<View & HTMLElement>(null);
  const dismiss = usePersistFn(() => onEscape?.());
  useEffect(() => {
    const dialog = ref.current;
    if (!dialog) return;
    dismissals.set(dialog, dismiss);
    if (isOnView(dialog)) takeFocus(dialog);
    return giveFocusBack;
  }, [dismiss]);
  return ref;
};
