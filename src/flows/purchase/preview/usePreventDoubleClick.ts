import { useRoute } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { usePurchaseNavigation } from '@/flows/purchase/usePurchaseNavigation';

/**
 * Wraps a screen's actions so that only one of them runs at a time. A call does nothing while another one is running,
 * or if the screen is already closing.
 */
export const usePreventDoubleClick = () => {
  const { key } = useRoute();
  const navigation = usePurchaseNavigation();
  const isRunning = useRef(false);
  return useCallback(
    <Args extends unknown[]>(action: (...args: Args) => Promise<unknown>) =>
      async (...args: Args) => {
        const isHere = navigation.getState().routes.some((route) => route.key === key);
        if (isRunning.current || !isHere) return;
        isRunning.current = true;
        try {
          await action(...args);
        } finally {
          isRunning.current = false;
        }
      },
    [key, navigation],
  );
};
