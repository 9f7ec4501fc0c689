import { useEffect } from 'react';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { useAnyVideoContext } from './useAnyVideoContext';

/** Names the show of the current video for as long as the caller stands. */
export const useUpdateAnyVideoCurrentShow = (show: CurrentShow | undefined) => {
  const { show$ } = useAnyVideoContext();
  useEffect(() => {
    show$.next(show);
    return () => show$.next(undefined);
  }, [show$, show]);
};
