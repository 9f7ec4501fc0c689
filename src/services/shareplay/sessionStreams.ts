import { catchError, EMPTY, filter, map } from 'rxjs';
import { aggregateWishlist } from '@/domain/shareplay/groupWishlist';
import { aggregate } from '@/domain/shareplay/watching';
import { cloud, collectionDataWithId, docDataWithIdMaybe, type Query } from '@/services/cloud';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { useObservable } from '@/services/observables/useObservable';
import { currentUserId } from '@/services/session/currentUserId';
import { skipForUnauthenticatedUsers } from '@/services/session/skipForUnauthenticatedUsers';
import { groupWishlistOf, viewingOf } from './sessionDocuments';

/** A member who leaves loses read access a moment before the page knows, so a failure only ends the updates. */
const whileMember$ = <Data>(query: Query<Data>) => collectionDataWithId(query).pipe(catchError(() => EMPTY));
const nothingYet: never[] = [];

export const useShareSessionViewings = (sessionId: string) =>
  useObservable(
    () => whileMember$(viewingOf(sessionId)).pipe(map(aggregate)),
    `share-play-session-viewers-${sessionId}`,
    nothingYet,
  );

/** The members, the latest to join first. */
export const useShareSessionMembers = (sessionId: string) =>
  useObservable(
    () => whileMember$(viewingOf(sessionId).orderBy('createdAt', 'desc')),
    `share-session-viewers-${sessionId}`,
    nothingYet,
  );

/** When the user joined the session, in ms since the epoch. Null until their entry exists. */
export const useJoinedAt = (sessionId: string) =>
  useLocalObservable(
    () =>
      skipForUnauthenticatedUsers(
        (uid) =>
          docDataWithIdMaybe(viewingOf(sessionId).doc(uid)).pipe(
            map((entry) => entry?.createdAt?.toMillis() ?? null),
            catchError(() => EMPTY),
          ),
        null,
      ),
    [sessionId],
    null,
  );

export const useShareplayWishlist = (sessionId: string) =>
  useObservable(
    () => whileMember$(groupWishlistOf(sessionId).orderBy('createdAt', 'desc')).pipe(map(aggregateWishlist)),
    `${sessionId}-wishlist`,
    nothingYet,
  );

/** Emits other members' waves from now on. Only the latest wave counts: the user's own one hides older ones. */
export const newWavingRequest = (sessionId: string) =>
  whileMember$(
    viewingOf(sessionId)
      .where('waiving', '==', true)
      .where('updatedAt', '>=', cloud.Timestamp.now())
      .orderBy('updatedAt', 'desc')
      .limit(1),
  ).pipe(
    map((waves) => waves.at(0)),
    filter((wave) => wave !== undefined),
    filter(({ userId }) => userId !== currentUserId()),
  );
