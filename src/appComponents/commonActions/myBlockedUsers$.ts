import {
  debounce,
  distinctUntilChanged,
  map,
  type Observable,
  of,
  shareReplay,
  switchMap,
  timer,
} from 'rxjs';
import { isDeepEqual } from '@/domain/basics/isDeepEqual';
import type { Profile } from '@/domain/profile/Profile';
import { cloud, collectionQueryWithoutWaiting, snapshotsToDataArrayWithId } from '@/services/cloud';
import { isWeb } from '@/services/environment';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import { skipForUnauthenticatedUsers } from '@/services/session/skipForUnauthenticatedUsers';

interface BlockedUser {
  id: string;
  /** A copy of the profile, made when the user was blocked. */
  profile: Profile;
}

/** In ms. Long enough for Firebase's next attempt to connect. */
const TIME_TO_CONNECT = 3000;

/**
 * Chats and profiles can't open without this list, which is empty for most users. Without a connection,
 * `collectionQuery` would wait: it can't tell an empty list from one that was never loaded.
 */
const blockedBy$ = (uid: string) =>
  collectionQueryWithoutWaiting(
    cloud.firestore().collection('profiles').doc(uid).collection<BlockedUser>('blocked'),
  ).pipe(
    // Browsers don't store the list. After a failed attempt to connect, Firebase reports it as empty, and blocked users
    // would appear until the next attempt succeeds.
    debounce(({ size, metadata }) => (isWeb && !size && metadata.fromCache ? timer(TIME_TO_CONNECT) : of(0))),
    map(({ docs }) => snapshotsToDataArrayWithId(docs)),
  );

/** The users whom the signed-in user has blocked. Empty while the blocking feature is switched off. */
export const myBlockedUsers$: Observable<BlockedUser[]> = featureFlags.moderation$.pipe(
  map((moderation) => moderation?.user_blocking === true),
  distinctUntilChanged(),
  switchMap((isOn) => (isOn ? skipForUnauthenticatedUsers(blockedBy$, []) : of([]))),
  // Discover loads its rows again for each emission. Firebase emits the cached list and then the server's, and for most
  // users the list is empty before and after signing in.
  distinctUntilChanged<BlockedUser[]>(isDeepEqual),
  shareReplay({ bufferSize: 1, refCount: true }),
);
