import { useEffect } from 'react';
import { concatMap, distinctUntilChanged, map, of, switchMap, timer } from 'rxjs';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useIsAppActive$ } from '@/services/async/useIsAppActive$';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/** A glance at another app is no pause. */
const SHORT_ABSENCE = 2000;

/** Pauses the show while its host is away, and when the host leaves it. */
export const BroadcastShowStatusTracking = ({ liveStreamId }: { liveStreamId: string }) => {
  const { livestreamsService } = useServiceFactory();
  const { skipPauseShowCallOnNext } = useShowCaseContext();
  const isAppActive$ = useIsAppActive$();

  useEffect(() => {
    const isLeftToHost = () => skipPauseShowCallOnNext.value !== undefined;
    const resume = async () => {
      if (isLeftToHost()) return;
      await livestreamsService.liveStreamApiControllerResumeLiveStream({ liveStreamId }).catch(onErrorIgnore);
    };
    const pause = () => {
      if (isLeftToHost()) return;
      livestreamsService
        .liveStreamApiControllerPauseLiveStream({ liveStreamId, pauseRequest: { manually: false } })
        .catch(onErrorIgnore);
    };
    const following = isAppActive$
      .pipe(
        switchMap((isActive) => (isActive ? of(true) : timer(SHORT_ABSENCE).pipe(map(() => false)))),
        distinctUntilChanged(),
        concatMap(async (isActive) => (isActive ? resume() : pause())),
      )
      .subscribe();
    return () => {
      following.unsubscribe();
      pause();
    };
  }, [liveStreamId, livestreamsService, skipPauseShowCallOnNext, isAppActive$]);
  return null;
};
