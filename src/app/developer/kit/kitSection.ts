/** The section that a developer's browser asks for: "" for the list of them, undefined for the app itself. */
export const kitSection =
  __DEV__ && typeof location === 'object'
    ? /^\/kit(?:\/(.*))?$/.exec(location.pathname)?.map((part) => part ?? '')[1]
    : undefined;
