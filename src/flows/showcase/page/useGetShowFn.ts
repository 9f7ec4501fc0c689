import { useCallback } from 'react';
import { useObservableResourceHolder } from '@/services/observables/useObservableResourceHolder';
import { getShow } from './getShow';

/** Returns `getShow` for the page's own streams. */
export const useGetShowFn = () => {
  const holder = useObservableResourceHolder();
  return useCallback((urlCode: string, reelOnly?: boolean) => getShow(holder, urlCode, reelOnly), [holder]);
};
