import { type BehaviorSubject, debounceTime, Subject, skip, takeUntil } from 'rxjs';

/** Saves each change once no other follows for `delay` ms. The returned function stops, and saves a pending change. */
export const saveWhenRested = <Value>(
  value$: BehaviorSubject<Value>,
  delay: number,
  save: (value: Value) => unknown,
) => {
  const stop$ = new Subject<void>();
  value$.pipe(skip(1), takeUntil(stop$), debounceTime(delay)).subscribe(save);
  return () => stop$.next();
};
