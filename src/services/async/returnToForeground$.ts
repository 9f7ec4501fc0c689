import { filter, map, skip } from 'rxjs';
import { isInFront$ } from './isInFront$';

/** Each return from the background. */
export const returnToForeground$ = isInFront$.pipe(
  skip(1),
  filter(Boolean),
  map(() => undefined),
);
