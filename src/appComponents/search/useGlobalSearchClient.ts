import { useEffect } from 'react';
import { usePersistFn } from '@/services/async/usePersistFn';
import type { SearchClient } from './GlobalSearchContext';
import { useGlobalSearchContext } from './useGlobalSearchContext';

/** While enabled, the calling page runs the searches of the header's field. */
export const useGlobalSearchClient = (search: () => void, enabled: boolean) => {
  const { client$ } = useGlobalSearchContext();
  const latestSearch = usePersistFn(search);
  useEffect(() => {
    if (!enabled) return;
    const client: SearchClient = { search: latestSearch };
    client$.next(client);
    return () => {
      // The next page may already have registered itself.
      if (client$.value === client) client$.next(null);
    };
  }, [client$, enabled, latestSearch]);
};
