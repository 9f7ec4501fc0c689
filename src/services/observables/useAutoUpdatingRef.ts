import { type RefObject, useRef } from 'react';

/** A ref that always holds the latest render's value. With `isEqual` it keeps the old value while both are equal. */
export const useAutoUpdatingRef = <T>(
  value: T,
  isEqual?: (previous: T, next: T) => boolean,
): RefObject<T> => {
  const ref = useRef(value);
  if (!isEqual?.(ref.current, value)) ref.current = value;
  return ref;
};
