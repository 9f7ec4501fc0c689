import { combineLatest, distinctUntilChanged, filter, map, share, skip } from 'rxjs';
import { isConnected$ } from '@/services/presence/isConnected$';
import { isInFront$ } from './isInFront$';

/** Once after each time in which the app may have missed something: its line was lost, or it was in the background. */
export const backInTouch$ = combineLatest([isConnected$, isInFront$]).pipe(
  map(([isConnected, isInFront]) => isConnected && isInFront),
  distinctUntilChanged(),
  filter(Boolean),
  skip(1),
  map(() => undefined),
  share(),
);
