import { type RefObject, useCallback, useReducer, useRef } from 'react';

/** State whose latest value can be read from `ref.current` before the next render. */
export const useRefState = <T>(initial: T): [ref: RefObject<T>, set: (value: T) => void] => {
  const ref = useRef(initial);
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const set = useCallback((value: T) => {
    ref.current = value;
    redraw();
  }, []);
  return [ref, set];
};
