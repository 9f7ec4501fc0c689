import { distinctUntilChanged, map, type Observable, of, shareReplay, switchMap } from 'rxjs';
import { isDeepEqual } from '@/domain/basics/isDeepEqual';
import type { Profile } from '@/domain/profile/Profile';
import { cloud, collectionQueryWithoutWaiting, snapshotsToDataArrayWithId } from '@/services/cloud';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import { skipForUnauthenticatedUsers } from '@/services/session/skipForUnauthenticatedUsers';

interface BlockedUser {
  id: string;
  /** A copy of the profile, made when the user was blocked. */
  profile: Profile;
}

/**
 * Chats and profiles can't open without this list. It is empty for most users: without a connection, `collectionQuery`
 * would wait, as it can't tell an empty list from one that was never loaded.
 */
const blockedBy$ = (uid: string) =>
  collectionQueryWithoutWaiting(
    cloud.firestore().collection('profiles').doc(uid).collection<BlockedUser>('blocked'),
  ).pipe(map(({ docs }) => snapshotsToDataArrayWithId(docs)));

/** The users whom the signed-in user has blocked. Empty while the blocking feature is switched off. */
export const myBlockedUsers$: Observable<BlockedUser[]> = featureFlags.moderation$.pipe(
  map((moderation) => moderation?.user_blocking === true),
  distinctUntilChanged(),
  switchMap((isOn) => (isOn ? skipForUnauthenticatedUsers(blockedBy$, []) : of([]))),
  // Discover renders all its rows anew for each emission, and so would lose the bid for which a visitor has just signed
  // in. Firebase also emits the cached list, and then the server's.
  distinctUntilChanged<BlockedUser[]>(isDeepEqual),
  shareReplay({ bufferSize: 1, refCount: true }),
);
