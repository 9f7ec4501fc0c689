import { defer, expand, map, of, retry, Subject, shareReplay, startWith, switchMap, take, timer } from 'rxjs';
import { backInTouch$ } from '@/services/async/backInTouch$';
import type { User } from '@/services/cloud';
import { authState$ } from './authState$';
import { getCurrentUser } from './getCurrentUser';

const refreshed$ = new Subject<void>();

/** Gets a new ID token with the latest claims. `authToken$` then emits it too. */
export const refreshAuthToken = async () => {
  const result = await getCurrentUser()?.getIdTokenResult(true);
  refreshed$.next();
  return result;
};

/** In ms. If a token expires within this time, `getIdTokenResult` returns a new one. */
const LAST_MOMENTS = 25_000;
const untilRenewal = (expiresAt: unknown) =>
  Math.max(1000, Number(expiresAt) * 1000 - LAST_MOMENTS - Date.now());

const tokenOf = (user: User) => {
  const token$ = defer(() => user.getIdTokenResult());
  // Restarted when the app is online or in the foreground again, as a timer pauses while the device sleeps.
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

/** The signed-in user's ID token, and the next one shortly before it expires. */
export const authToken$ = authState$.pipe(
  switchMap((user) => (user ? tokenOf(user) : of(undefined))),
  shareReplay({ bufferSize: 1, refCount: true }),
);
