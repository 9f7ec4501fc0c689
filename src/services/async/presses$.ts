import { Keyboard } from 'react-native';
import { fromEventPattern, merge, Subject } from 'rxjs';

/** Each touch as it begins. The app's outermost view tells of them. */
export const touches$ = new Subject<void>();

/** Signs that somebody uses the app. Whoever has it read aloud types, and touches nothing that the app hears of. */
export const presses$ = merge(
  touches$,
  fromEventPattern<unknown>(
    (tell) => Keyboard.addListener('keyboardDidShow', tell),
    (_, listening) => listening.remove(),
  ),
);
