interface Arrival {
  by: 'reload' | 'history';
  path: string;
  /** The router's name for the entry of the browser's history. A page that loads gets its own only as it is drawn. */
  entry?: unknown;
}
/** Where the browser itself has led last: by loading a page anew, or by its Back and Forward. */
let latest: Arrival | undefined;

const currentEntry = () => window.history.state?.id;

/** In a browser the app calls this as it starts. */
export const followBrowser = () => {
  const note = (by: Arrival['by'], entry?: unknown) => {
    latest = { by, path: window.location.pathname, entry };
  };
  const [arrival] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  if (arrival?.type === 'reload') note('reload');
  else if (arrival?.type === 'back_forward') note('history');
  window.addEventListener('popstate', () => note('history', currentEntry()));
};

/** Whoever has gone on from there by a press, perhaps to a page of the same address, is in another entry. */
const isThere = (path: string, by: Arrival['by']) => {
  if (latest?.by !== by || latest.path !== path) return false;
  latest.entry ??= currentEntry();
  return latest.entry === currentEntry();
};

export const isReloaded = (path: string) => isThere(path, 'reload');
export const isReturnedTo = (path: string) => isThere(path, 'history');
