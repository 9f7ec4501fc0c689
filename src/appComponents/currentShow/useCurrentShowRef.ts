import { useMemo } from 'react';
import { CurrentShow } from '@/domain/show/CurrentShow';
import { useCurrentShow } from './useCurrentShow';

export const useCurrentShowRef = () => {
  const show = useCurrentShow();
  return useMemo(() => CurrentShow.toShowRef(show), [show]);
};
