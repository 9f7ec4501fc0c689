/**
 * Calls `act` when the app is idle, but after 0.5 s at the latest, or immediately in browsers that can't report that.
 */
export const whenIdle = (act: () => void) => {
  if (typeof requestIdleCallback === 'function') requestIdleCallback(act, { timeout: 500 });
  else setTimeout(act);
};
