import { useEffect } from 'react';
import { BehaviorSubject } from 'rxjs';
import { makeId } from '@/domain/basics/makeId';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useStableRef } from '@/services/observables/useStableRef';

/** The ids of all mounted previews, in the order of mounting. */
const previewIds$ = new BehaviorSubject<string[]>([]);

/** Whether the caller's preview was mounted last: only that one plays. */
export const useIsLatestPreview = () => {
  const id = useStableRef(makeId);
  const [ids] = useBehaviorSubject(previewIds$);
  useEffect(() => {
    previewIds$.next([...previewIds$.value, id]);
    return () => previewIds$.next(previewIds$.value.filter((other) => other !== id));
  }, [id]);
  return ids.length === 0 || ids.at(-1) === id;
};
