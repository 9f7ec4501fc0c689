import { defer, map, type Observable, shareReplay } from 'rxjs';
import type { Profile } from '@/domain/profile/Profile';
import { collectionDataWithId, docDataWithIdOrNull } from '@/services/cloud';
import { userProfileDoc } from '@/services/profiles/userProfileDoc';
import { profileCodeQuery, profileUsernameQuery } from '@/services/shows/urlCodeQueries';
import type { ProfileReference } from './ProfileReference';

const follow = (reference: ProfileReference): Observable<Profile | null> => {
  if (reference.type === 'uid') return docDataWithIdOrNull(userProfileDoc(reference.uid));
  const query =
    reference.type === 'username'
      ? profileUsernameQuery(reference.username)
      : profileCodeQuery(reference.sellerUrlCode);
  return collectionDataWithId(query).pipe(map(([profile]) => profile ?? null));
};

/** The profile that a reference identifies, live; null while it doesn't exist. */
export const profileFromReference$ = (reference: ProfileReference) =>
  defer(() => follow(reference)).pipe(shareReplay({ bufferSize: 1, refCount: true }));
