/**
 * Dispatched when the browser has returned to a held history entry (see heldEntry.ts). The "popstate" event of that
 * return is hidden from the router.
 */
export const RETURNED = 'returnedtoheldentry';
const arrivals = ['popstate', RETURNED];

/** Resolves when the browser has arrived at another history entry and the router has noticed, or after a second. */
export const browserHasMoved = () =>
  new Promise<void>((resolve) => {
    const arrive = () => {
      for (const type of arrivals) window.removeEventListener(type, arrive);
      clearTimeout(timer);
      setTimeout(resolve);
    };
    for (const type of arrivals) window.addEventListener(type, arrive);
    const timer = setTimeout(arrive, 1000);
  });
