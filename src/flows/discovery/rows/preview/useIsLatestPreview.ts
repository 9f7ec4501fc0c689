import { useEffect } from 'react';
import { BehaviorSubject } from 'rxjs';
import { makeId } from '@/domain/basics/makeId';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useStableRef } from '@/services/observables/useStableRef';

/** Every preview of the app, in the order in which they came. */
const previewIds$ = new BehaviorSubject<string[]>([]);

/** One preview plays at a time: that of the page opened last. */
export const useIsLatestPreview = () => {
  const id = useStableRef(makeId);
  const [ids] = useBehaviorSubject(previewIds$);
  useEffect(() => {
    previewIds$.next([...previewIds$.value, id]);
    return () => previewIds$.next(previewIds$.value.filter((other) => other !== id));
  }, [id]);
  return ids.length === 0 || ids.at(-1) === id;
};
