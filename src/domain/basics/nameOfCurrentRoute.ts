import { currentRouteFromState, type OpenRoutes } from './currentRouteFromState';

/** "home/shop": the names of the focused routes, the outermost first. */
export const nameOfCurrentRoute = (prefix: string, state: OpenRoutes | undefined) =>
  currentRouteFromState(prefix, state)[0];
