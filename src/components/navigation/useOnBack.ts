import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onBack } from './onBack';

/**
 * While something stands over its page, or over all pages, the device's Back button is about that, in browsers the
 * browser's. The latest that has come answers first. Answering false leaves the press to the one before.
 */
export const useOnBack = (goBack: () => unknown, isOpen = true) => {
  const page = use(NavigationContext);
  const answer = usePersistFn(() => page?.isFocused() !== false && goBack() !== false);
  useEffect(() => (isOpen ? onBack(answer) : undefined), [answer, isOpen]);
};
