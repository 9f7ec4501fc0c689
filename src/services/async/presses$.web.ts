import { fromEvent, merge } from 'rxjs';

/** Whoever has the page read aloud, or dictates, touches neither mouse nor keys; whoever reads may only turn the wheel. */
const signs = ['pointerdown', 'keydown', 'click', 'input', 'wheel'];

/** Signs that somebody uses the app, before anything answers them. */
export const presses$ = merge(
  ...signs.map((type) => fromEvent(document, type, { capture: true, passive: true })),
);
