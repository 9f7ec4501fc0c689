/** The page to which the browser itself has led last: by loading it anew, or by its Back and Forward. */
let latest: { path: string; by: 'reload' | 'history' } | undefined;

/** In a browser the app calls this as it starts. */
export const followBrowser = () => {
  const note = (by: 'reload' | 'history') => {
    latest = { path: window.location.pathname, by };
  };
  const [arrival] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  if (arrival?.type === 'reload') note('reload');
  else if (arrival?.type === 'back_forward') note('history');
  window.addEventListener('popstate', () => note('history'));
};

export const isReloaded = () => latest?.by === 'reload' && latest.path === window.location.pathname;
export const isReturnedTo = (path: string) => latest?.by === 'history' && latest.path === path;
