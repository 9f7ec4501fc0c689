import { useCallback, useSyncExternalStore } from 'react';
import type { BehaviorSubject } from 'rxjs';

type Update<T> = T | ((current: T) => T);

/** Only the setter: the component does not follow the value. */
export const useBehaviorSubjectUpdater = <T>(subject: BehaviorSubject<T>) =>
  useCallback(
    (update: Update<T>) =>
      subject.next(typeof update === 'function' ? (update as (current: T) => T)(subject.value) : update),
    [subject],
  );

/** The subject's value and its setter, as `useState` has them. */
const useBehaviorSubject = <T>(subject: BehaviorSubject<T>) => {
  const subscribe = useCallback(
    (onChange: () => void) => {
      const subscription = subject.subscribe(onChange);
      return () => subscription.unsubscribe();
    },
    [subject],
  );
  const read = () => subject.value;
  const value = useSyncExternalStore(subscribe, read, read);
  return [value, useBehaviorSubjectUpdater(subject)] as const;
};
export default useBehaviorSubject;
