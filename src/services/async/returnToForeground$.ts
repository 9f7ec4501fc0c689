import { filter, map, skip } from 'rxjs';
import { isAppInForeground$ } from './isAppInForeground$';

export const returnToForeground$ = isAppInForeground$.pipe(
  skip(1),
  filter(Boolean),
  map(() => undefined),
);
