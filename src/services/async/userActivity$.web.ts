import { fromEvent, merge } from 'rxjs';

/** Screen readers and dictation cause only `click` and `input`, and a user who just reads may only turn the wheel. */
const eventTypes = ['pointerdown', 'keydown', 'click', 'input', 'wheel'];

/** Emits on each sign of an active user, before any other handler of the event runs. */
export const userActivity$ = merge(
  ...eventTypes.map((type) => fromEvent(document, type, { capture: true, passive: true })),
);
