import { useCallback, useSyncExternalStore } from 'react';
import type { RootNavigation } from './routes';
import { useRootNavigation } from './useRootNavigation';

type RootRoutes = ReturnType<RootNavigation['getState']>['routes'];

/** An answer about the pages of the root stack, from any depth; the component redraws only when it changes. */
export const useRootRoutes = <T extends string | number | boolean>(ask: (routes: RootRoutes) => T): T => {
  const navigation = useRootNavigation();
  const subscribe = useCallback(
    (onChange: () => void) => navigation.addListener('state', onChange),
    [navigation],
  );
  const read = () => ask(navigation.getState().routes);
  return useSyncExternalStore(subscribe, read, read);
};
