import {
  combineLatest,
  delay,
  distinctUntilChanged,
  filter,
  map,
  mergeWith,
  of,
  share,
  skip,
  startWith,
  switchMap,
} from 'rxjs';
import { isConnected$ } from '@/services/presence/isConnected$';
import { isAppInForeground$ } from './isAppInForeground$';
import { messagesMissed$ } from './messagesMissed$';

/** In ms. The first connection always takes a moment. It counts as a break only if it takes longer than this. */
const TIME_TO_CONNECT = 3000;

/** Emits after each time in which the app may have missed updates: it was offline, or in the background. */
export const backInTouch$ = combineLatest([isConnected$, isAppInForeground$]).pipe(
  map(([isConnected, isAppInForeground]) => isConnected && isAppInForeground),
  switchMap((isInTouch, change) =>
    isInTouch || change > 0 ? of(isInTouch) : of(false).pipe(delay(TIME_TO_CONNECT)),
  ),
  startWith(true),
  distinctUntilChanged(),
  filter(Boolean),
  skip(1),
  map(() => undefined),
  mergeWith(messagesMissed$),
  share(),
);
