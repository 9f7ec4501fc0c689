import { useCallback } from 'react';
import type { BehaviorSubject } from 'rxjs';

type Update<T> = T | ((current: T) => T);

/** Only the setter: the component does not follow the value. */
export const useBehaviorSubjectUpdater = <T>(subject: BehaviorSubject<T>) =>
  useCallback(
    (update: Update<T>) =>
      subject.next(typeof update === 'function' ? (update as (current: T) => T)(subject.value) : update),
    [subject],
  );
