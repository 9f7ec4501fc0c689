import {
  combineLatest,
  defer,
  distinctUntilChanged,
  map,
  type Observable,
  of,
  shareReplay,
  startWith,
  switchMap,
} from 'rxjs';
import type { Streamer } from '@/services/video/browser/videoRoom';

const demoHost$ = (channel: string) =>
  defer(() => import('./demoHost')).pipe(
    switchMap(({ drawDemoHost$ }) => drawDemoHost$(channel)),
    map((stream) => [{ account: channel, stream }]),
    startWith([]),
  );

/** Adds a drawn host to channel "demo-<seller>" while the seller sends no video. Its account is the channel's name. */
export const withDemoHost = (
  channel: string,
  people$: Observable<Streamer[]>,
  ownAccount$: Observable<string | null>,
): Observable<Streamer[]> => {
  const seller = /^demo-(.+)/.exec(channel)?.[1];
  if (!seller) return people$;
  // The local backend names accounts "<user> <device>".
  const isSeller = (account: string | null) => account?.split(' ')[0] === seller;
  const standIn$ = combineLatest([people$, ownAccount$]).pipe(
    map(([people, own]) => isSeller(own) || people.some(({ account }) => isSeller(account))),
    distinctUntilChanged(),
    switchMap((isStaffed) => (isStaffed ? of([]) : demoHost$(channel))),
  );
  return combineLatest([people$, standIn$]).pipe(
    map((streamers) => streamers.flat()),
    shareReplay({ bufferSize: 1, refCount: true }),
  );
};
