import { defer, expand, map, of, retry, Subject, shareReplay, startWith, switchMap, take, timer } from 'rxjs';
import { backInTouch$ } from '@/services/async/backInTouch$';
import type { User } from '@/services/cloud';
import { authState$ } from './authState$';
import { getCurrentUser } from './getCurrentUser';

const refreshed$ = new Subject<void>();

/** A fresh ID token of the signed-in user, with the newest claims; everybody who follows the token gets it. */
export const refreshAuthToken = async () => {
  const result = await getCurrentUser()?.getIdTokenResult(true);
  refreshed$.next();
  return result;
};

/** The sign-in service renews a token by itself when it is asked within the last moments. */
const LAST_MOMENTS = 25_000;
const untilRenewal = (expiresAt: unknown) =>
  Math.max(1000, Number(expiresAt) * 1000 - LAST_MOMENTS - Date.now());

const tokenOf = (user: User) => {
  const token$ = defer(() => user.getIdTokenResult());
  // Set anew after each break: a timer stands still while the device sleeps.
  const isDue$ = (expiresAt: unknown) =>
    backInTouch$.pipe(
      startWith(undefined),
      switchMap(() => timer(untilRenewal(expiresAt))),
      take(1),
    );
  return refreshed$.pipe(
    startWith(undefined),
    switchMap(() =>
      token$.pipe(
        expand(({ claims }) => isDue$(claims.exp).pipe(switchMap(() => token$))),
        retry({ delay: 10_000 }),
      ),
    ),
    map(({ token }) => token),
  );
};

/** The signed-in user's ID token, as long as it lasts and then the next one. */
export const authToken$ = authState$.pipe(
  switchMap((user) => (user ? tokenOf(user) : of(undefined))),
  shareReplay({ bufferSize: 1, refCount: true }),
);
