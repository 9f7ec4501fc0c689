import { useEffect, useRef } from 'react';
import { useSafeNavBack } from './useSafeNavBack';

/**
 * Closes the calling page or sheet, and calls `act` after it has unmounted. "transitionEnd" can't be used: a navigator
 * without animation never emits it.
 */
export const useLeaveThen = () => {
  const goBack = useSafeNavBack({ fallbackToHome: true });
  const next = useRef<() => void>(undefined);
  useEffect(() => () => next.current?.(), []);
  return (act: () => void) => {
    if (next.current) return;
    next.current = act;
    goBack();
  };
};
