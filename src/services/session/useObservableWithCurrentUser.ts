import { type Observable, of, switchMap } from 'rxjs';
import { useObservable } from '@/services/observables/useObservable';
import { authState$ } from './authState$';
import { forgiveLeaving } from './forgiveLeaving';

/** The latest value of the signed-in user's stream; undefined while nobody is signed in. */
export const useObservableWithCurrentUser = <T>(streamOf: (uid: string) => Observable<T>, key: string) =>
  useObservable(
    (inputs$: Observable<readonly [typeof authState$]>) =>
      inputs$.pipe(
        switchMap(([user$]) => user$),
        switchMap(
          (user): Observable<T | undefined> =>
            user?.uid ? streamOf(user.uid).pipe(forgiveLeaving()) : of(undefined),
        ),
      ),
    [authState$],
    key,
  );
