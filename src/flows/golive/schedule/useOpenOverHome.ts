import { NavigationContainerRefContext } from '@react-navigation/native';
import { use } from 'react';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';

/** Leaves every page for a show's room, with nothing but the home page beneath it. */
export const useOpenOverHome = () => {
  const root = useRootNavigation();
  const container = use(NavigationContainerRefContext);
  return async (urlCode: string) => {
    // As one step, the two would leave the closed pages in the browser's history, right behind the room.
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
