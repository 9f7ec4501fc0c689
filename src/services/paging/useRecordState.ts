import { useCallback } from 'react';
import { useRefState } from '@/services/async/useRefState';

/**
 * State whose latest fields can be read from a ref, even before the next render. `change` sets several fields with a
 * single render.
 */
export const useRecordState = <T extends object>(initial: T) => {
  const [ref, set] = useRefState(initial);
  const change = useCallback((changes: Partial<T>) => set({ ...ref.current, ...changes }), [ref, set]);
  return [ref, change] as const;
};
