import { useEffect, useState } from 'react';

const CONFETTI_TIME = 3000;

/** Whether confetti is falling, and a function that starts it. Each call restarts its time. */
export const usePlayingConfetti = () => {
  const [throws, setThrows] = useState(0);
  useEffect(() => {
    if (!throws) return;
    const timer = setTimeout(() => setThrows(0), CONFETTI_TIME);
    return () => clearTimeout(timer);
  }, [throws]);
  return [throws > 0, () => setThrows((count) => count + 1)] as const;
};
