import { useCallback } from 'react';
import { useRefState } from '@/services/async/useRefState';

/** A record whose latest fields code can read at once; fields that change together cost one render. */
export const useRecordState = <T extends object>(initial: T) => {
  const [ref, set] = useRefState(initial);
  const change = useCallback((changes: Partial<T>) => set({ ...ref.current, ...changes }), [ref, set]);
  return [ref, change] as const;
};
