import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onBack } from './onBack';
import { RootNavigationContext } from './useRootNavigation';

/** Handlers with `isTopmost`, the latest first. They come before all others, even before those added later. */
let topmost: (() => boolean)[] = [];

/**
 * Handles the device's Back button, or the browser's, while something is open over its page or over all pages. The
 * latest handler is called first. If it returns false, the one before gets the press.
 */
export const useOnBack = (goBack: () => unknown, isOpen = true, isTopmost = false) => {
  const page = use(NavigationContext);
  /** If the page is in a container of its own (`PagesWithin`): the page around that container. */
  const holder = use(RootNavigationContext);
  const isCovered = () => page?.isFocused() === false || holder?.isFocused() === false;
  const handler = usePersistFn(() => !isCovered() && goBack() !== false);
  useEffect(() => {
    if (!isOpen) return;
    if (isTopmost) topmost = [handler, ...topmost];
    const stop = onBack(() => topmost.some((first) => first()) || handler());
    return () => {
      topmost = topmost.filter((other) => other !== handler);
      stop();
    };
  }, [handler, isOpen, isTopmost]);
};
