import { distinctUntilChanged, from, of, shareReplay, switchMap } from 'rxjs';
import { authState$ } from './authState$';

/** What the ID token says of whoever has signed in, as of the sign-in. */
export const currentUserTokenResult$ = authState$.pipe(
  switchMap((user) => (user ? from(user.getIdTokenResult()) : of(undefined))),
  distinctUntilChanged(),
  shareReplay(1),
);
