import { useCallback, useRef } from 'react';
import { catchError, EMPTY, type Observable, tap } from 'rxjs';
import { makeDebug } from '@/services/debug';

const { error: report } = makeDebug('discovery', true);

/** A stage for streams: once the component has something to show, a failure no longer takes it away. */
export const useRxIgnoreFurtherErrors = () => {
  const hasValue = useRef(false);
  return useCallback(
    <T>() =>
      (source$: Observable<T>) =>
        source$.pipe(
          tap((value) => {
            if (value !== undefined && value !== null) hasValue.current = true;
          }),
          catchError((failure: unknown) => {
            if (!hasValue.current) throw failure;
            report('%s', failure);
            return EMPTY;
          }),
        ),
    [],
  );
};
