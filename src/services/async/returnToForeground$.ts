import { filter, map, skip } from 'rxjs';
import { isInFront$ } from './isInFront$';

export const returnToForeground$ = isInFront$.pipe(
  skip(1),
  filter(Boolean),
  map(() => undefined),
);
