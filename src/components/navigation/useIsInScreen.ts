import type { RouteName } from './routes';
import { useRootNavigation } from './useRootNavigation';

/** Whether the app's topmost page is the named one, as of this render. */
export const useIsInScreen = (name: RouteName) => useRootNavigation().getState().routes.at(-1)?.name === name;
