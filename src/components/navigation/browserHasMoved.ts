/** Resolves once the browser has arrived at another entry of its history and the router has taken note of it. */
export const browserHasMoved = () =>
  new Promise<void>((resolve) => {
    const arrive = () => {
      window.removeEventListener('popstate', arrive);
      clearTimeout(timer);
      setTimeout(resolve);
    };
    window.addEventListener('popstate', arrive);
    const timer = setTimeout(arrive, 1000);
  });
