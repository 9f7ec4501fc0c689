import { catchError, map, of, shareReplay } from 'rxjs';
import { collectionDoc } from '@/services/cloud';
import { useObservable } from '@/services/observables/useObservable';
import { skipForUnauthenticatedUsers } from '@/services/session/skipForUnauthenticatedUsers';
import { availableSessionsOf } from './sessionDocuments';

/** A failure counts as no session: every show subscribes to this, and none may break because of it. */
export const currentSharePlaySessionOfUser$ = (uid: string) =>
  collectionDoc(availableSessionsOf(uid)).pipe(
    map((sessions) => sessions.at(0)),
    catchError(() => of(undefined)),
  );

export const currentSharePlaySession$ = skipForUnauthenticatedUsers(
  currentSharePlaySessionOfUser$,
  null,
).pipe(shareReplay({ bufferSize: 1, refCount: true }));

/** Undefined without a session, and while it loads. */
export const useCurrentSharePlaySession = () =>
  useObservable(currentSharePlaySession$, 'current-shareplay-session', null) ?? undefined;
