import { catchError, defer, distinctUntilChanged, EMPTY, merge, Observable, of, shareReplay } from 'rxjs';
import { useObservable } from '@/services/observables/useObservable';
import { SharePlayBridge, SharePlayEvent } from './SharePlayBridge';

const changes$ = new Observable<boolean>(
  (subscriber) => SharePlayEvent.addListener('available', (is) => subscriber.next(is)).remove,
);

const isSharePlayAvailable$ = merge(
  defer(SharePlayBridge.isSharePlayAvailable).pipe(catchError(() => of(false))),
  process.env.EXPO_OS === 'ios' ? changes$ : EMPTY,
).pipe(distinctUntilChanged(), shareReplay(1));

export const useIsSharePlayAvailable = () =>
  useObservable(isSharePlayAvailable$, 'is-share-play-available', false);
