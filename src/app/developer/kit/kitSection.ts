/** The UI kit section in a developer's URL: "" for the list of sections, undefined for the app itself. */
export const kitSection =
  __DEV__ && typeof location === 'object'
    ? /^\/kit(?:\/(.*))?$/.exec(location.pathname)?.map((part) => part ?? '')[1]
    : undefined;
