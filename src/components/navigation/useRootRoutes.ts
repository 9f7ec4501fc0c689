import { useCallback, useSyncExternalStore } from 'react';
import type { RootNavigation } from './routes';
import { useRootNavigation } from './useRootNavigation';

type RootRoutes = ReturnType<RootNavigation['getState']>['routes'];

/** Computes a value from the root stack's routes. The component re-renders only when the value changes. */
export const useRootRoutes = <T extends string | number | boolean>(select: (routes: RootRoutes) => T): T => {
  const navigation = useRootNavigation();
  const subscribe = useCallback(
    (onChange: () => void) => navigation.addListener('state', onChange),
    [navigation],
  );
  const read = () => select(navigation.getState().routes);
  return useSyncExternalStore(subscribe, read, read);
};
