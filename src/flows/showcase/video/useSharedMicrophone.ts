import { useEffect } from 'react';
import { type BehaviorSubject, filter } from 'rxjs';
import { dispatchOnAir, onAir$ } from '@/services/video/onAir$';

/** Keeps `muted$` in sync between all rooms of the show that this window broadcasts, also those that open later. */
export const useSharedMicrophone = (muted$: BehaviorSubject<boolean>, onAirShowId: string | undefined) => {
  useEffect(() => {
    if (!onAirShowId) return;
    const ownRecord$ = onAir$.pipe(filter((onAir) => onAir?.liveStreamId === onAirShowId));
    const following = ownRecord$.subscribe((onAir) => {
      if (onAir && onAir.isMuted !== muted$.value) muted$.next(onAir.isMuted);
    });
    following.add(
      muted$.subscribe((isMuted) => {
        if (onAir$.value?.isMuted !== isMuted) dispatchOnAir({ type: 'muted', isMuted });
      }),
    );
    return () => following.unsubscribe();
  }, [muted$, onAirShowId]);
};
