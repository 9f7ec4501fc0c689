import { useEffect, useRef } from 'react';

/** A ref that is true once the component has unmounted, for async work that ends later. */
export const useHasGone = () => {
  const hasGone = useRef(false);
  useEffect(() => {
    hasGone.current = false;
    return () => {
      hasGone.current = true;
    };
  }, []);
  return hasGone;
};
