import { AppState } from 'react-native';
import { distinctUntilChanged, Observable } from 'rxjs';

/** Whether the app is in the foreground, now and on changes. On iPhones, a call or a system dialog leaves it there. */
export const isAppInForeground$ = new Observable<boolean>((subscriber) => {
  subscriber.next(AppState.currentState !== 'background');
  const listening = AppState.addEventListener('change', (state) => {
    if (state !== 'inactive') subscriber.next(state === 'active');
  });
  return () => listening.remove();
}).pipe(distinctUntilChanged());
