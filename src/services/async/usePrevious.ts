import { useEffect, useRef } from 'react';

/** The value of the render before; none at the first. */
export const usePrevious = <T>(value: T): T | undefined => {
  const previous = useRef<T>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
};
