import { map, shareReplay } from 'rxjs';
import { collectionDataWithId } from '@/services/cloud';
import { skipForUnauthenticatedUsers } from '@/services/session/skipForUnauthenticatedUsers';
import { followingProfiles } from '@/services/shows/discoveryQueries';

/** The ids of all users whom the viewer follows; empty for visitors. */
export const sellersImFollowing = skipForUnauthenticatedUsers(
  (uid) => collectionDataWithId(followingProfiles(uid)).pipe(map((users) => users.map(({ id }) => id))),
  [],
).pipe(shareReplay({ bufferSize: 1, refCount: true }));
