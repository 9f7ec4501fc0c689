import { map, shareReplay } from 'rxjs';
import { getUserGroupIds } from '@/domain/show/eventAccess';
import { collectionDataWithId } from '@/services/cloud';
import { currentUserReadonlyProfile$ } from '@/services/session/currentUserReadonlyProfile$';
import { skipForUnauthenticatedUsers } from '@/services/session/skipForUnauthenticatedUsers';
import { followingProfiles } from '@/services/shows/discoveryQueries';

/** The groups of the signed-in user. Visitors belong to everybody's. */
export const myUserGroups = currentUserReadonlyProfile$.pipe(
  map((profile) => (profile ? (profile.userGroupIds ?? []) : getUserGroupIds({}))),
  shareReplay({ bufferSize: 1, refCount: true }),
);

/** By id; nobody for visitors. */
export const sellersImFollowing = skipForUnauthenticatedUsers(
  (uid) => collectionDataWithId(followingProfiles(uid)).pipe(map((users) => users.map(({ id }) => id))),
  [],
).pipe(shareReplay({ bufferSize: 1, refCount: true }));
