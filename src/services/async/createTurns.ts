/** In milliseconds. An iPad's windows side by side all have the focus: they would take turns for ever. */
const TRUCE = 5000;

/**
 * For what a service gives to one window of a device, the last that has asked: the result waits until this window is in
 * use, and may take it back.
 */
export const createTurns = () => {
  let lastTurn = 0;
  return async () => {
    if (!document.hasFocus() || Date.now() - lastTurn < TRUCE)
      await new Promise((resolve) => addEventListener('focus', resolve, { once: true }));
    lastTurn = Date.now();
  };
};
