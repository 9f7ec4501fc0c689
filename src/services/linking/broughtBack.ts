interface Arrival {
  by: 'reload' | 'history';
  path: string;
  /** The router's id of the browser's history entry. After a page load, the first call of `isThere` sets it. */
  entry?: unknown;
}
/** The browser's own latest navigation: a reload, or Back or Forward. */
let latest: Arrival | undefined;

const currentEntry = () => window.history.state?.id;

/** Called when the app starts in a browser. */
export const followBrowser = () => {
  const note = (by: Arrival['by'], entry?: unknown) => {
    latest = { by, path: window.location.pathname, entry };
  };
  const [arrival] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  if (arrival?.type === 'reload') note('reload');
  else if (arrival?.type === 'back_forward') note('history');
  window.addEventListener('popstate', () => note('history', currentEntry()));
};

/** Also compares the history entry: a link may have led on to another page with the same URL. */
const isThere = (path: string, by: Arrival['by']) => {
  if (latest?.by !== by || latest.path !== path) return false;
  latest.entry ??= currentEntry();
  return latest.entry === currentEntry();
};

export const isReloaded = (path: string) => isThere(path, 'reload');
export const isBackForwardNavigation = (path: string) => isThere(path, 'history');
