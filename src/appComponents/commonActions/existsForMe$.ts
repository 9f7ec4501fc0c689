import { distinctUntilChanged, map, type Observable, of, shareReplay } from 'rxjs';
import { type DocumentRef, docQuery } from '@/services/cloud';
import { skipForUnauthenticatedUsers } from '@/services/session/skipForUnauthenticatedUsers';

/**
 * Whether a document exists for the signed-in user; false while nobody is signed in. Subscribers share one listener.
 * `documentOf` returns true instead of a document if the user's id alone decides.
 */
export const existsForMe$ = (documentOf: (me: string) => DocumentRef | true): Observable<boolean> =>
  skipForUnauthenticatedUsers((me) => {
    const document = documentOf(me);
    return document === true ? of(true) : docQuery(document).pipe(map(({ exists }) => exists));
  }, false).pipe(distinctUntilChanged(), shareReplay({ bufferSize: 1, refCount: true }));
