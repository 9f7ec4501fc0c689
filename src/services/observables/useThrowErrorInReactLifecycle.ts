import { useCallback, useState } from 'react';

/** Passes an error from a callback to the nearest error boundary. */
export const useThrowErrorInReactLifecycle = () => {
  const [, setState] = useState<never>();
  return useCallback((error: unknown) => {
    setState(() => {
      throw error;
    });
  }, []);
};
