import { useEffect } from 'react';
import type { BehaviorSubject } from 'rxjs';
import { onAir$, tellOnAir } from '@/services/video/onAir$';

/** A press in one room counts for all in which the window is on air, and for those that open later. */
export const useSharedMicrophone = (muted$: BehaviorSubject<boolean>, isOnAir: boolean) => {
  useEffect(() => {
    if (!isOnAir) return;
    const following = onAir$.subscribe((onAir) => {
      const isMuted = onAir?.isMuted;
      if (isMuted !== undefined && isMuted !== muted$.value) muted$.next(isMuted);
    });
    following.add(
      muted$.subscribe((isMuted) => {
        if (onAir$.value?.isMuted !== isMuted) tellOnAir({ type: 'muted', isMuted });
      }),
    );
    return () => following.unsubscribe();
  }, [muted$, isOnAir]);
};
