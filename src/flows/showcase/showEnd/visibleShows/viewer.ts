import { map, shareReplay } from 'rxjs';
import { collectionDataWithId } from '@/services/cloud';
import { skipForUnauthenticatedUsers } from '@/services/session/skipForUnauthenticatedUsers';
import { followingProfiles } from '@/services/shows/discoveryQueries';

/** By id; nobody for visitors. */
export const sellersImFollowing = skipForUnauthenticatedUsers(
  (uid) => collectionDataWithId(followingProfiles(uid)).pipe(map((users) => users.map(({ id }) => id))),
  [],
).pipe(shareReplay({ bufferSize: 1, refCount: true }));
