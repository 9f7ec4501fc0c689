import { useCallback, useRef } from 'react';

/** Wraps a screen's actions so that only one of them runs at a time; calls that come meanwhile do nothing. */
export const usePreventDoubleClick = () => {
  const isRunning = useRef(false);
  return useCallback(
    <Args extends unknown[]>(action: (...args: Args) => Promise<unknown>) =>
      async (...args: Args) => {
        if (isRunning.current) return;
        isRunning.current = true;
        try {
          await action(...args);
        } finally {
          isRunning.current = false;
        }
      },
    [],
  );
};
