import { useEffect, useRef } from 'react';
import { useAutoUpdatingRef } from '@/services/observables/useAutoUpdatingRef';

/** Calls `onChange` after the first render, with `previous` undefined, and after each one that changes the value. */
export const useWatchValue = <T>(value: T, onChange: (previous: T | undefined, current: T) => void) => {
  const previous = useRef<T>(undefined);
  const latest = useAutoUpdatingRef(onChange);
  useEffect(() => {
    const before = previous.current;
    previous.current = value;
    latest.current(before, value);
  }, [value, latest]);
};
