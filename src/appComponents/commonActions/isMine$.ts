import { distinctUntilChanged, map, type Observable, of, shareReplay } from 'rxjs';
import { type DocumentRef, docQuery } from '@/services/cloud';
import { skipForUnauthenticatedUsers } from '@/services/session/skipForUnauthenticatedUsers';

/**
 * Whether the signed-in user has this document; false while nobody is signed in. All readers share one listener.
 * Where the user's id alone decides, `documentOf` gives the answer in place of a document.
 */
export const isMine$ = (documentOf: (me: string) => DocumentRef | true): Observable<boolean> =>
  skipForUnauthenticatedUsers((me) => {
    const document = documentOf(me);
    return document === true ? of(true) : docQuery(document).pipe(map(({ exists }) => exists));
  }, false).pipe(distinctUntilChanged(), shareReplay({ bufferSize: 1, refCount: true }));
