import { useMemo } from 'react';
import { map } from 'rxjs';
import { useIsPageVisible$ } from '@/components/navigation/useIsPageVisible$';

/** True while nobody sees the page, so that it need not follow its streams. */
export const useIsShouldHangUpObservableRerender$ = () => {
  const isVisible$ = useIsPageVisible$();
  return useMemo(() => isVisible$.pipe(map((isVisible) => !isVisible)), [isVisible$]);
};
