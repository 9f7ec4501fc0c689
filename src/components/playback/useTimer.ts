import { useCallback, useEffect, useRef } from 'react';

/** A single timer, which is cancelled when the component unmounts. */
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
