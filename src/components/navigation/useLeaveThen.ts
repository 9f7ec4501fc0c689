import { useEffect, useRef } from 'react';
import { useSafeNavBack } from './useSafeNavBack';

/**
 * Closes the calling page or sheet, and acts once it has gone from the screen.
 * Its unmounting tells that: a navigator without animation never says "transitionEnd".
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
