import { useEffect } from 'react';
import { useLoading } from './useLoading';

/** Blocks the screen with the indicator for as long as it is mounted. Takes the same `leavePage` as `useLoading`. */
export const GlobalLoading = ({ leavePage }: { leavePage?: () => void }) => {
  const { show, hide } = useLoading(leavePage);
  useEffect(() => {
    show();
    return hide;
  }, [show, hide]);
  return null;
};
