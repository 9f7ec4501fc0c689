import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { BackHandler } from 'react-native';
import { usePersistFn } from '@/services/async/usePersistFn';

/**
 * While something stands over its page, the device's Back button is about that, in browsers the browser's.
 * The latest that has come answers first. Answering false leaves the press to the one before.
 */
export const useOnBack = (goBack: () => unknown) => {
  const answer = usePersistFn(() => goBack() !== false);
  useFocusEffect(
    useCallback(() => {
      const listening = BackHandler.addEventListener('hardwareBackPress', answer);
      return () => listening.remove();
    }, [answer]),
  );
};
