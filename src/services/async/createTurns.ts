import { firstValueFrom, fromEvent, merge } from 'rxjs';

/** In milliseconds. An iPad's windows side by side all have the focus: they would take turns for ever. */
const TRUCE = 5000;

/**
 * For what a service gives to one window of a device, the last that has asked: the result waits until this window is in
 * use, and may take it back.
 */
export const createTurns = () => {
  let lastTurn = 0;
  return async () => {
    if (document.hasFocus() && Date.now() - lastTurn > TRUCE) lastTurn = Date.now();
    // Side by side no window gets the focus anew, but a press. That begins no truce: the other one still takes its turn.
    else
      await firstValueFrom(
        merge(fromEvent(window, 'focus'), fromEvent(window, 'pointerdown', { capture: true })),
      );
  };
};
