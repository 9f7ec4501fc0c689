import { useEffect, useRef } from 'react';

/** The value of the previous render; undefined on the first one. */
export const usePrevious = <T>(value: T): T | undefined => {
  const previous = useRef<T>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
};
