import { useCallback } from 'react';
import type { RootNavigation } from '@/components/navigation/routes';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';

const MOVES = 5;

/** The stack that holds the app's pages, even where another navigator stands around it. */
const rootStackFrom = (navigation: RootNavigation, moves = MOVES): RootNavigation => {
  const state: ReturnType<RootNavigation['getState']> | undefined = navigation.getState();
  const outer = navigation.getParent<RootNavigation>();
  const isFound = !state || state.routeNames.includes('debugPanel');
  return isFound || !outer || moves === 0 ? navigation : rootStackFrom(outer, moves - 1);
};

/** Runs something with the root stack's handle as it is at that moment. */
export const useSafeTopNavigation = () => {
  const navigation = useRootNavigation();
  return useCallback(
    (run: (rootStack: RootNavigation) => void) => run(rootStackFrom(navigation)),
    [navigation],
  );
};
