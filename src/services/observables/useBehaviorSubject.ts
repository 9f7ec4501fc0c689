import { useCallback, useSyncExternalStore } from 'react';
import type { BehaviorSubject } from 'rxjs';
import { useBehaviorSubjectUpdater } from './useBehaviorSubjectUpdater';

/** The subject's value and its setter, as `useState` has them. */
export const useBehaviorSubject = <T>(subject: BehaviorSubject<T>) => {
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
