import { useEffect, useState } from 'react';

/** Returns true once the component has been mounted for `duration` ms. */
export const useHasPassed = (duration: number) => {
  const [hasPassed, setHasPassed] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasPassed(true), duration);
    return () => clearTimeout(timer);
  }, [duration]);
  return hasPassed;
};
