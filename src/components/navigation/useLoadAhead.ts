import { useEffect } from 'react';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';

/** Loads the next page's code in advance: when it is needed, there may be no connection. */
export const useLoadAhead = (load: () => Promise<unknown>) => {
  const loadNext = usePersistFn(load);
  useEffect(() => {
    loadNext().catch(onErrorIgnore);
  }, [loadNext]);
};
