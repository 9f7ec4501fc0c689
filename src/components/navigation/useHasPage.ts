import type { RouteName } from './routes';
import { useRootNavigation } from './useRootNavigation';

/** Tells whether this build has a page, so that menus offer only what opens. */
export const useHasPage = () => {
  const rootStack = useRootNavigation();
  return (name: RouteName) => rootStack.getState().routeNames.includes(name);
};
