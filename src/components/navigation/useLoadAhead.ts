import { useEffect } from 'react';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';

/** Loads the code of a page to come together with the calling page: the line may be down when it is needed. */
export const useLoadAhead = (load: () => Promise<unknown>) => {
  const loadNext = usePersistFn(load);
  useEffect(() => {
    loadNext().catch(onErrorIgnore);
  }, [loadNext]);
};
