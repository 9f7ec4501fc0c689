import type { InitialState } from '@react-navigation/native';

const cleanParams = (params: object): object =>
  Object.fromEntries(
    Object.entries(params).flatMap(([name, value]: [string, unknown]) => {
      if (name === 'params' && typeof value === 'object' && value) return [[name, cleanParams(value)]];
      return ['string', 'number', 'boolean'].includes(typeof value) ? [[name, value]] : [];
    }),
  );

/** Removes the parameters that first opened a nested page: the user may have left it, and `state` is up to date. */
const withoutOpening = ({
  screen: _,
  params: __,
  initial: ___,
  ...others
}: Partial<Record<string, unknown>>) => others;

/** The part of the navigation state that belongs in a URL: no routes that begin with "_", no records or callbacks. */
export const cleanState = (state: InitialState): InitialState | undefined => {
  const untilFocused = state.routes.slice(0, (state.index ?? 0) + 1);
  const index = untilFocused.findLastIndex(({ name }) => !name.startsWith('_'));
  if (index < 0) return undefined;
  const routes = state.routes.map((route, at) =>
    at === index
      ? {
          ...route,
          params: route.params && cleanParams(route.state ? withoutOpening(route.params) : route.params),
          state: route.state && cleanState(route.state),
        }
      : route,
  );
  return { ...state, index, routes };
};
