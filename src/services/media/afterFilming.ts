import { useEffect } from 'react';
import { BehaviorSubject, firstValueFrom, NEVER, switchMap, timer } from 'rxjs';

const openPages$ = new BehaviorSubject(0);

/** For a page that films, or holds what was filmed: what opens over it would end the recording or the handing over. */
export const useFilmingPage = (isFilming = true) =>
  useEffect(() => {
    if (!isFilming) return;
    openPages$.next(openPages$.value + 1);
    return () => openPages$.next(openPages$.value - 1);
  }, [isFilming]);

/** For what opens by itself: resolves once nobody has been filming for so many ms. */
export const afterFilming = (ms: number) =>
  firstValueFrom(openPages$.pipe(switchMap((count) => (count ? NEVER : timer(ms)))));
