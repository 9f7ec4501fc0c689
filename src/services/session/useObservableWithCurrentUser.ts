import { type Observable, of, switchMap } from 'rxjs';
import { useObservable } from '@/services/observables/useObservable';
import { authState$ } from './authState$';

/** The latest value of the signed-in user's stream; none while nobody is signed in. */
export const useObservableWithCurrentUser = <T>(streamOf: (uid: string) => Observable<T>, key: string) =>
  useObservable(
    (inputs$: Observable<readonly [typeof authState$]>) =>
      inputs$.pipe(
        switchMap(([user$]) => user$),
        switchMap((user): Observable<T | undefined> => (user?.uid ? streamOf(user.uid) : of(undefined))),
      ),
    [authState$],
    key,
  );
