import { firstValueFrom, fromEvent, merge } from 'rxjs';

/**
 * In ms. Only after this time does a window that keeps the focus get another turn without a press. On an iPad, windows
 * side by side all have the focus, and would take the login from each other for ever.
 */
const TRUCE = 5000;

/**
 * Returns a function that resolves once this window is in use. For services that serve only one window of a device, the
 * last one to log in: a window that has lost its login waits for its turn to log in again.
 */
export const createWindowTurns = () => {
  let lastTurn = 0;
  return async () => {
    if (document.hasFocus() && Date.now() - lastTurn > TRUCE) lastTurn = Date.now();
    // Side by side, no window gains the focus, but a press shows which one is in use. It doesn't set `lastTurn`, as the
    // other window may take the login back once more, and this one must then do the same.
    else
      await firstValueFrom(
        merge(fromEvent(window, 'focus'), fromEvent(window, 'pointerdown', { capture: true })),
      );
  };
};
