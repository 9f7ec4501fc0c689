import { combineLatest, distinctUntilChanged, interval, map, type Observable, switchMap } from 'rxjs';
import { isEventStarted } from '@/domain/show/eventAccess';
import type { ShowEvent } from '@/domain/show/ShowEvent';
import { collectionDoc } from '@/services/cloud';
import { publicLiveShowQuery } from './discoveryQueries';

const SECOND = 1000;

/** Emits whether an event is live: within its time, and with at least one live show that everybody may watch. */
export const isEventLive$ = (eventId: string, event$: Observable<ShowEvent>) => {
  const hasLiveShow$ = collectionDoc(publicLiveShowQuery(eventId, 1)).pipe(map(({ length }) => length > 0));
  const isOn$ = event$.pipe(switchMap((event) => interval(SECOND).pipe(map(() => isEventStarted(event)))));
  return combineLatest([hasLiveShow$, isOn$]).pipe(
    map(([hasLiveShow, isOn]) => hasLiveShow && isOn),
    distinctUntilChanged(),
  );
};
