import { firstValueFrom, fromEvent, merge } from 'rxjs';

/**
 * In ms. A window that keeps the focus gets another turn without a press only after this time. On an iPad, windows side
 * by side all have the focus, and would otherwise take the login from each other for ever.
 */
const TRUCE = 5000;

/**
 * Returns a function that resolves once this window is in use. Some services serve only one window of a device: the one
 * that logged in last. A window that has lost its login waits for its turn to log in again.
 */
export const createWindowTurns = () => {
  let lastTurn = 0;
  return async () => {
    if (document.hasFocus() && Date.now() - lastTurn > TRUCE) lastTurn = Date.now();
    // Side by side, no window gains the focus, but a press shows which one is in use. A press doesn't set `lastTurn`:
    // the other window may take the login back once more, and this window must then be able to do the same.
    else
      await firstValueFrom(
        merge(fromEvent(window, 'focus'), fromEvent(window, 'pointerdown', { capture: true })),
      );
  };
};
