import { type Ref, type RefCallback, useCallback } from 'react';

const setRef = <T>(ref: Ref<T> | undefined, value: T | null) => {
  if (typeof ref === 'function') ref(value);
  else if (ref) ref.current = value;
};

/** Combines two refs to the same element into one. */
export const useCombinedRef = <T>(refA: Ref<T> | undefined, refB: Ref<T> | undefined): RefCallback<T> =>
  useCallback(
    (value) => {
      setRef(refA, value);
      setRef(refB, value);
    },
    [refA, refB],
  );
