import { useEffect, useRef } from 'react';

/** Tells what ends late whether the calling component has gone. */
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
