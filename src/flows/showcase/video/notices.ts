import { debounceTime, distinctUntilChanged, map, merge, type Observable, of, switchMap, timer } from 'rxjs';

const SHOWN_FOR = 5000;

const after = (delay: number, isShown: boolean) => timer(delay).pipe(map(() => isShown));

/** Emits whether to show the notice about a bad connection: for 5 s, every 30 s while the connection stays bad. */
export const isPoorConnectionShown$ = (isPoor$: Observable<boolean>) =>
  isPoor$.pipe(
    debounceTime(1000),
    distinctUntilChanged(),
    switchMap((isPoor) =>
      isPoor
        ? timer(2000, 30_000).pipe(switchMap(() => merge(of(true), after(SHOWN_FOR, false))))
        : of(false),
    ),
  );

/** The notice appears late, because hosts who mute themselves only for a moment don't need it. */
export const isMutedShown$ = (muted$: Observable<boolean>) =>
  muted$.pipe(switchMap((muted) => (muted ? after(5000, true) : of(false))));
