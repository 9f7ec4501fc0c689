import { useCallback, useRef } from 'react';
import { catchError, EMPTY, type Observable, tap } from 'rxjs';
import { makeDebug } from '@/services/debug';

const { error: report } = makeDebug('discovery', true);

/**
 * Returns a function that creates an RxJS operator. Once there has been a value, the operator logs errors instead of
 * passing them on, so that the value stays.
 */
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
