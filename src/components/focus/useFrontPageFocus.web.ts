import { useCallback, useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { giveFocusBack, takeFocus, takeLostFocus } from './focusTrail';
import type { useFrontPageFocus as onPhones } from './useFrontPageFocus';

/** Keeps the focus on the page in front of a stack. Unless that was asked for, the focus stays where it is of use. */
export const useFrontPageFocus: typeof onPhones = (isAskedFor) => {
  const stack = useRef<View & HTMLElement>(null);
  const onPageChange = useCallback(() => {
    if (!stack.current) return;
    if (isAskedFor.current) takeFocus(stack.current);
    else takeLostFocus(stack.current);
    isAskedFor.current = false;
  }, [isAskedFor]);
  useEffect(() => {
    onPageChange();
    return giveFocusBack;
  }, [onPageChange]);
  return { stack, onPageChange };
};
