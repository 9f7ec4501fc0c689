import { useEffect } from 'react';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { useAnyVideoContext } from './useAnyVideoContext';

/** Sets the show of the surrounding video, until the calling component unmounts. */
export const useUpdateAnyVideoCurrentShow = (show: CurrentShow | undefined) => {
  const { show$ } = useAnyVideoContext();
  useEffect(() => {
    show$.next(show);
    return () => show$.next(undefined);
  }, [show$, show]);
};
