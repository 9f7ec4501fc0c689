import { AppState } from 'react-native';
import { distinctUntilChanged, Observable } from 'rxjs';

/** Whether the app is active: the current value on subscribing, then each change. */
const isAppActive$ = new Observable<boolean>((subscriber) => {
  subscriber.next(AppState.currentState === 'active');
  const subscription = AppState.addEventListener('change', (state) => subscriber.next(state === 'active'));
  return () => subscription.remove();
}).pipe(distinctUntilChanged());

export const useIsAppActive$ = () => isAppActive$;
