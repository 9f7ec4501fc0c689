/** Tells of the browser's return to a held entry: the router hears of no "popstate" then. */
export const RETURNED = 'returnedtoheldentry';
const arrivals = ['popstate', RETURNED];

/** Resolves once the browser has arrived at another entry of its history and the router has taken note of it. */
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
