import { useEffect } from 'react';
import { type BehaviorSubject, debounceTime, distinctUntilChanged, skip } from 'rxjs';
import { usePersistFn } from '@/services/async/usePersistFn';

/** Calls `onText` once the user has changed the text and paused typing. */
export const useOnSearchText = (text$: BehaviorSubject<string>, onText: () => void) => {
  const notify = usePersistFn(onText);
  useEffect(() => {
    const typing = text$.pipe(skip(1), debounceTime(300), distinctUntilChanged()).subscribe(notify);
    return () => typing.unsubscribe();
  }, [text$, notify]);
};
