import { Keyboard } from 'react-native';
import { fromEventPattern, merge, Subject } from 'rxjs';

/** Emits at the start of each touch, fed by the app's outermost view. */
export const touches$ = new Subject<void>();

/**
 * Emits on each sign of an active user. With a screen reader, the app doesn't receive touches, but typing opens the
 * keyboard.
 */
export const userActivity$ = merge(
  touches$,
  fromEventPattern<unknown>(
    (emit) => Keyboard.addListener('keyboardDidShow', emit),
    (_, listening) => listening.remove(),
  ),
);
