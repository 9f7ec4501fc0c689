import { distinctUntilChanged, map, type Observable, of, shareReplay, switchMap } from 'rxjs';
import type { Profile } from '@/domain/profile/Profile';
import { cloud, collectionDataWithId } from '@/services/cloud';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import { skipForUnauthenticatedUsers } from '@/services/session/skipForUnauthenticatedUsers';

interface BlockedUser {
  id: string;
  /** A copy from the day of the blocking. */
  profile: Profile;
}

const blockedBy$ = (uid: string) =>
  collectionDataWithId(cloud.firestore().collection('profiles').doc(uid).collection<BlockedUser>('blocked'));

/** Whom the signed-in user has blocked; nobody while the operators have switched blocking off. */
export const myBlockedUsers$: Observable<BlockedUser[]> = featureFlags.moderation$.pipe(
  map((moderation) => moderation?.user_blocking === true),
  distinctUntilChanged(),
  switchMap((isOn) => (isOn ? skipForUnauthenticatedUsers(blockedBy$, []) : of([]))),
  shareReplay({ bufferSize: 1, refCount: true }),
);
