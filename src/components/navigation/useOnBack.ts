import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onBack } from './onBack';
import { RootNavigationContext } from './useRootNavigation';

/** What stands over whatever opens beneath it, however late that comes. The latest first. */
let topmost: (() => boolean)[] = [];

/**
 * While something stands over its page, or over all pages, the device's Back button is about that, in browsers the
 * browser's. The latest that has come answers first. Answering false leaves the press to the one before.
 */
export const useOnBack = (goBack: () => unknown, isOpen = true, isTopmost = false) => {
  const page = use(NavigationContext);
  /** Of a page in a stack of its own: the one that holds the stack. */
  const holder = use(RootNavigationContext);
  const isCovered = () => page?.isFocused() === false || holder?.isFocused() === false;
  const answer = usePersistFn(() => !isCovered() && goBack() !== false);
  useEffect(() => {
    if (!isOpen) return;
    if (isTopmost) topmost = [answer, ...topmost];
    const stop = onBack(() => topmost.some((first) => first()) || answer());
    return () => {
      topmost = topmost.filter((other) => other !== answer);
      stop();
    };
  }, [answer, isOpen, isTopmost]);
};
