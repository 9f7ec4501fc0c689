import { useCallback } from 'react';
import { useObservableResourceHolder } from '@/services/observables/useObservableResourceHolder';
import { getShow } from './getShow';

/** Returns `getShow`, which shares its streams with `useObservable`. */
export const useGetShowFn = () => {
  const holder = useObservableResourceHolder();
  return useCallback((urlCode: string, reelOnly?: boolean) => getShow(holder, urlCode, reelOnly), [holder]);
};
