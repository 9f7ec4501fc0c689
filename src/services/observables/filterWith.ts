import type { Observable } from 'rxjs';
import { combineLatestFrom } from './combineLatestFrom';

/** Keeps of each list what the latest predicate lets through. */
export const filterWith = <T>(predicate$: Observable<(item: T) => boolean>) =>
  combineLatestFrom(predicate$, (list: readonly T[], predicate) => list.filter((item) => predicate(item)));
