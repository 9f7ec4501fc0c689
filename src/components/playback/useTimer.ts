import { useCallback, useEffect, useRef } from 'react';

/** One timer at a time, which ends with the component. */
export const useTimer = () => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const cancel = useCallback(() => clearTimeout(timer.current), []);
  const arm = useCallback(
    (run: () => void, delay: number) => {
      cancel();
      timer.current = setTimeout(run, delay);
    },
    [cancel],
  );
  useEffect(() => cancel, [cancel]);
  return { arm, cancel };
};
