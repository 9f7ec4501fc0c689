import { useCallback } from 'react';
import type { BehaviorSubject } from 'rxjs';

type Update<T> = T | ((current: T) => T);

/** Returns only the setter: the component doesn't re-render when the value changes. */
export const useBehaviorSubjectUpdater = <T>(subject: BehaviorSubject<T>) =>
  useCallback(
    (update: Update<T>) =>
      subject.next(typeof update === 'function' ? (update as (current: T) => T)(subject.value) : update),
    [subject],
  );
