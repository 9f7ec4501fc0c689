import type { InitialState } from '@react-navigation/native';

const cleanParams = (params: object): object =>
  Object.fromEntries(
    Object.entries(params).flatMap(([name, value]: [string, unknown]) => {
      if (name === 'params' && typeof value === 'object' && value) return [[name, cleanParams(value)]];
      return ['string', 'number', 'boolean'].includes(typeof value) ? [[name, value]] : [];
    }),
  );

/** The part of the app's state that an address may tell: no flows that begin with "_", no records or callbacks. */
export const cleanState = (state: InitialState): InitialState | undefined => {
  const untilFocused = state.routes.slice(0, (state.index ?? 0) + 1);
  const index = untilFocused.findLastIndex(({ name }) => !name.startsWith('_'));
  if (index < 0) return undefined;
  const routes = state.routes.map((route, at) =>
    at === index
      ? {
          ...route,
          params: route.params && cleanParams(route.params),
          state: route.state && cleanState(route.state),
        }
      : route,
  );
  return { ...state, index, routes };
};
