interface OpenRoute {
  name: string;
  params?: object;
  state?: OpenRoutes;
}
/** A navigator's state, possibly incomplete: a state that was made from a URL has no `index` yet. */
export interface OpenRoutes {
  index?: number;
  routes?: readonly OpenRoute[];
}

/** Follows the focused routes to the innermost one. Returns the path of route names, and the route itself. */
export const currentRouteFromState = (
  prefix: string,
  state: OpenRoutes | undefined,
): [path: string, route: OpenRoute | undefined] => {
  const route = state?.routes?.[state.index ?? 0];
  if (!route) return [`${prefix}init`, undefined];
  if (!route.state) return [prefix + route.name, route];
  return currentRouteFromState(`${prefix}${route.name}/`, route.state);
};
