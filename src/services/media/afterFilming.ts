import { useEffect } from 'react';
import { BehaviorSubject, firstValueFrom, NEVER, switchMap, timer } from 'rxjs';

const openPages$ = new BehaviorSubject(0);

/**
 * For a page that records video or still holds the recording. Makes `afterFilming` wait: if another page opened over
 * this one, the video would be lost.
 */
export const useFilmingPage = (isFilming = true) =>
  useEffect(() => {
    if (!isFilming) return;
    openPages$.next(openPages$.value + 1);
    return () => openPages$.next(openPages$.value - 1);
  }, [isFilming]);

/**
 * For pages that the app opens without the user's request: resolves once no page has been recording for this many ms.
 */
export const afterFilming = (ms: number) =>
  firstValueFrom(openPages$.pipe(switchMap((count) => (count ? NEVER : timer(ms)))));
