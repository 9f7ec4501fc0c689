import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useLoading } from './useLoading';

/**
 * Blocks the screen with the indicator for as long as it is mounted and its page is in front. Takes the same `leavePage`
 * as `useLoading`.
 */
export const GlobalLoading = ({ leavePage }: { leavePage?: () => void }) => {
  const { show, hide } = useLoading(leavePage);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    show();
    return hide;
  }, [isFocused, show, hide]);
  return null;
};
