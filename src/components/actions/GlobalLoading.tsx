import { useEffect } from 'react';
import { useLoading } from './useLoading';

/** Blocks the screen with the indicator for as long as it is mounted. */
export const GlobalLoading = () => {
  const { show, hide } = useLoading();
  useEffect(() => {
    show();
    return hide;
  }, [show, hide]);
  return null;
};
