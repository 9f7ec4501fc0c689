import { AppState } from 'react-native';
import { distinctUntilChanged, Observable } from 'rxjs';

const isAppActive$ = new Observable<boolean>((subscriber) => {
  subscriber.next(AppState.currentState === 'active');
  const subscription = AppState.addEventListener('change', (state) => subscriber.next(state === 'active'));
  return () => subscription.remove();
}).pipe(distinctUntilChanged());

/** The present answer at once, then each change. */
export const useIsAppActive$ = () => isAppActive$;
