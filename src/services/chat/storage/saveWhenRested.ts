import { type BehaviorSubject, debounceTime, Subject, skip, takeUntil } from 'rxjs';

/** Saves each later value once it has rested for `delay` ms. Stopping saves at once what still waits. */
export const saveWhenRested = <Value>(
  value$: BehaviorSubject<Value>,
  delay: number,
  save: (value: Value) => unknown,
) => {
  const stop$ = new Subject<void>();
  value$.pipe(skip(1), takeUntil(stop$), debounceTime(delay)).subscribe(save);
  return () => stop$.next();
};
