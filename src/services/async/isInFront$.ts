import { AppState } from 'react-native';
import { distinctUntilChanged, Observable } from 'rxjs';

/** The present answer at once, then each change. A call or a system dialog leaves the app in front. */
export const isInFront$ = new Observable<boolean>((subscriber) => {
  subscriber.next(AppState.currentState !== 'background');
  const listening = AppState.addEventListener('change', (state) => {
    if (state !== 'inactive') subscriber.next(state === 'active');
  });
  return () => listening.remove();
}).pipe(distinctUntilChanged());
