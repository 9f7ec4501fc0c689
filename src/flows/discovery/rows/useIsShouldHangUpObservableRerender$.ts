import { useMemo } from 'react';
import { map } from 'rxjs';
import { useIsPageVisible$ } from '@/components/navigation/useIsPageVisible$';

/** Emits true while the page isn't visible, so that it can stop listening to its streams. */
export const useIsShouldHangUpObservableRerender$ = () => {
  const isVisible$ = useIsPageVisible$();
  return useMemo(() => isVisible$.pipe(map((isVisible) => !isVisible)), [isVisible$]);
};
