import { useCallback } from 'react';
import type { RootNavigation } from '@/components/navigation/routes';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';

const MOVES = 5;

/** The app's root stack, recognised by its "debugPanel" route: there can be another navigator around it. */
const rootStackFrom = (navigation: RootNavigation, moves = MOVES): RootNavigation => {
  const state: ReturnType<RootNavigation['getState']> | undefined = navigation.getState();
  const outer = navigation.getParent<RootNavigation>();
  const isFound = !state || state.routeNames.includes('debugPanel');
  return isFound || !outer || moves === 0 ? navigation : rootStackFrom(outer, moves - 1);
};

/** Returns a function that calls `run` with the navigation of the root stack, looked up at that moment. */
export const useSafeTopNavigation = () => {
  const navigation = useRootNavigation();
  return useCallback(
    (run: (rootStack: RootNavigation) => void) => run(rootStackFrom(navigation)),
    [navigation],
  );
};
