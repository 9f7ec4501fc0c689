import type { Observable } from 'rxjs';
import { combineLatestFrom } from './combineLatestFrom';

/** Filters each emitted list with the latest predicate. */
export const filterWith = <T>(predicate$: Observable<(item: T) => boolean>) =>
  combineLatestFrom(predicate$, (list: readonly T[], predicate) => list.filter((item) => predicate(item)));
