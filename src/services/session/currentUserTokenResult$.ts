import { distinctUntilChanged, from, of, shareReplay, switchMap } from 'rxjs';
import { authState$ } from './authState$';

/** The signed-in user's ID token and claims, as of the sign-in: later changes aren't emitted. */
export const currentUserTokenResult$ = authState$.pipe(
  switchMap((user) => (user ? from(user.getIdTokenResult()) : of(undefined))),
  distinctUntilChanged(),
  shareReplay(1),
);
