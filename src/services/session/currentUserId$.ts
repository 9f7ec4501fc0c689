import { distinctUntilChanged, map, shareReplay } from 'rxjs';
import { authState$ } from './authState$';

export const currentUserId$ = authState$.pipe(
  map((user) => user?.uid),
  distinctUntilChanged(),
  shareReplay(1),
);
