import { findFocusedRoute, type InitialState, getPathFromState as writePath } from '@react-navigation/native';
import { cleanState } from './cleanState';
import { getIsCurrentUserSeller } from './isCurrentUserSeller';
import { withoutSignInSecrets } from './withoutSignInSecrets';

/** Limits the depth of nested parameters: some are whole records, which may contain themselves. */
const DEEPEST_KEY = 3;

const writeParameter = (name: string, value: unknown, depth = 0): string[] => {
  if (value === null || value === undefined || typeof value === 'function' || depth > DEEPEST_KEY) return [];
  if (typeof value !== 'object') return [`${name}=${encodeURIComponent(String(value))}`];
  return Object.entries(value).flatMap(([key, inner]) =>
    writeParameter(`${name}%5B${encodeURIComponent(key)}%5D`, inner, depth + 1),
  );
};

const writeQuery = (query: string, state: InitialState): string[] => {
  const route = findFocusedRoute(state);
  if (route?.name === 'storeListingDetail')
    return query.split('&').filter((parameter) => parameter.startsWith('utm_'));
  const params = new Map<string, unknown>(Object.entries(route?.params ?? {}));
  const names = new Set(new URLSearchParams(query).keys());
  return [...names].flatMap((name) => writeParameter(encodeURIComponent(name), params.get(name)));
};

/** React Navigation writes a missing path parameter as "undefined": cuts the path off before it. */
const cutAtMissing = (path: string) => path.replace(/\/undefined(?=[/?]|$).*/, '');

const isStorefront = (state: InitialState | undefined, parent?: string): boolean => {
  const route = state?.index === undefined ? undefined : state.routes[state.index];
  if (!route) return false;
  if (route.name !== 'user' || parent !== 'home') return isStorefront(route.state, route.name);
  return !!route.params && 'alias' in route.params && route.params.alias === 'storefront';
};

/** The home page's `user` tab is "/storefront" for sellers, and "/me" for everybody else. */
const nameUserTab = (path: string, state: InitialState) => {
  if (!/^\/user(?=[/?]|$)/.test(path)) return path;
  if (getIsCurrentUserSeller() || isStorefront(state)) return path.replace('/user', '/storefront');
  return path.replace('/user', '/me').replace(/^\/me\/activities/, '/me');
};

/** The URL of a navigation state. Analytics turn `clean` off, to keep modals, sheets and whole records. */
export const getDeepLinkUrlFromState = (
  state: InitialState,
  options?: Parameters<typeof writePath>[1],
  clean = true,
): string => {
  const shown = clean ? cleanState(state) : state;
  if (!shown) return '/';
  const written = writePath(shown, options);
  const queryStart = written.lastIndexOf('?');
  const path = queryStart < 0 ? written : written.slice(0, queryStart);
  const query = queryStart < 0 ? [] : writeQuery(written.slice(queryStart + 1), shown);
  const address = query.length ? `${path}?${query.join('&')}` : path;
  return withoutSignInSecrets(nameUserTab(cutAtMissing(address), state));
};
