/** Once the screen has settled. Not every browser can say when that is. */
export const afterInteractions = (act: () => void) => {
  if (typeof requestIdleCallback === 'function') requestIdleCallback(act, { timeout: 500 });
  else setTimeout(act);
};
