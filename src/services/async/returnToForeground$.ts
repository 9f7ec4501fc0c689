import { AppState } from 'react-native';
import { Observable } from 'rxjs';

/** Each return from the background. A call or a system dialog only makes the app "inactive", and doesn't count. */
export const returnToForeground$ = new Observable<void>((subscriber) => {
  let last = AppState.currentState;
  const listening = AppState.addEventListener('change', (state) => {
    if (last === 'background' && state === 'active') subscriber.next();
    last = state;
  });
  return () => listening.remove();
});
