import { useEffect, useState } from 'react';
import { type Observable, Subject } from 'rxjs';
import { useStableRef } from './useStableRef';

interface DebouncedValueOptions<T> {
  input: T;
  initialValue: T;
  duration: number;
}

/** The input once it has stayed unchanged for `duration` ms, as a value and as a stream. */
export const useDebouncedValue = <T>({
  input,
  initialValue,
  duration,
}: DebouncedValueOptions<T>): [T, Observable<T>] => {
  const [value, setValue] = useState<T>(() => initialValue);
  const debounced$ = useStableRef(() => new Subject<T>());
  useEffect(() => {
    const timer = setTimeout(() => {
      setValue(() => input);
      debounced$.next(input);
    }, duration);
    return () => clearTimeout(timer);
  }, [input, duration, debounced$]);
  return [value, debounced$];
};
