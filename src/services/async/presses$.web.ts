import { fromEvent, merge } from 'rxjs';

/** Whoever has the page read aloud, or dictates, touches neither mouse nor keys. */
const signs = ['pointerdown', 'keydown', 'click', 'input'];

/** Signs that somebody uses the app, before anything answers them. */
export const presses$ = merge(...signs.map((type) => fromEvent(document, type, { capture: true })));
