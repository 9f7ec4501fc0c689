interface OpenRoute {
  name: string;
  params?: object;
  state?: OpenRoutes;
}
/** What is open in a navigator, as far as it is known: a page named by an address has no index yet. */
export interface OpenRoutes {
  index?: number;
  routes?: readonly OpenRoute[];
}

/** Follows the focused routes down to the innermost one: its path of names, and the route itself. */
export const currentRouteFromState = (
  prefix: string,
  state: OpenRoutes | undefined,
): [path: string, route: OpenRoute | undefined] => {
  const route = state?.routes?.[state.index ?? 0];
  if (!route) return [`${prefix}init`, undefined];
  if (!route.state) return [prefix + route.name, route];
  return currentRouteFromState(`${prefix}${route.name}/`, route.state);
};
