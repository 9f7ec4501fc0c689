import { NavigationContainerRefContext } from '@react-navigation/native';
import { use } from 'react';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';

/** Returns a function that closes all pages down to the home page, and opens a show on top of it. */
export const useOpenOverHome = () => {
  const root = useRootNavigation();
  const container = use(NavigationContainerRefContext);
  return async (urlCode: string) => {
    // First close the pages, then open the show: in a single step, the closed pages would stay in the browser's
    // history, right before the show.
    await new Promise<void>((resolve) => {
      const stop = container?.addListener('state', () => {
        stop?.();
        resolve();
      });
      root.navigate('home', undefined, { pop: true });
    });
    root.push('showcase', { urlCode });
  };
};
