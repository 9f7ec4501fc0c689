import { useCallback, useSyncExternalStore } from 'react';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';

/** A show page is open, in front or not. Pages within tabs are told as well. */
export const useIsShowCasePageFocused = () => {
  const navigation = useRootNavigation();
  const subscribe = useCallback(
    (onChange: () => void) => navigation.addListener('state', onChange),
    [navigation],
  );
  const isOpen = () => navigation.getState().routes.some(({ name }) => name === 'showcase');
  return useSyncExternalStore(subscribe, isOpen, isOpen);
};
