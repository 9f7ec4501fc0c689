import { useEffect, useRef } from 'react';
import { AppState, Platform } from 'react-native';
import { concatMap, distinctUntilChanged, EMPTY, interval, map, merge, of, switchMap, timer } from 'rxjs';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { isPausedByHand } from '@/domain/show/isPaused';
import { isAppInForeground$ } from '@/services/async/isAppInForeground$';
import { memorizeWhileInFlight } from '@/services/async/memorizeWhileInFlight';
import { retry } from '@/services/async/retry';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { isConnected$ } from '@/services/presence/isConnected$';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { liveStreamDoc } from '@/services/shows/showDocuments';
import { isAskingForCamera$ } from '@/services/video/isAskingForCamera$';
import { isForgotten, noteOnAir } from '@/services/video/lastOnAir';
import { dispatchOnAir, isRoomOpen, onAir$ } from '@/services/video/onAir$';

/** A shorter absence, such as a glance at another app, doesn't pause the show, except on Android. In ms. */
const SHORT_ABSENCE = 2000;
const NEXT_TRY = 3000;
const BEAT = 1000;

interface BroadcastShowStatusTrackingProps {
  liveStreamId: string;
  /** The show has paused by itself, for example because the host was away or lost the connection. */
  isInterrupted?: boolean;
  /** The host has paused the show by hand, here or in another window. */
  isPausedManually?: boolean;
}

/**
 * Pauses the show when its host leaves it or is away, and resumes it when the host is back. A show that was paused by
 * hand is resumed only when the host opens it again. After more than an hour, the host has to press "Resume".
 */
export const BroadcastShowStatusTracking = ({
  liveStreamId,
  isInterrupted = false,
  isPausedManually = false,
}: BroadcastShowStatusTrackingProps) => {
  const { livestreamsService } = useServiceFactory();
  const { skipPauseShowCallOnNext, localStreamingPoorQuality$ } = useShowCaseContext();
  const isAppInForeground = useLocalObservable(() => isAppInForeground$, [], false);
  const isConnected = useLocalObservable(() => isConnected$, [], false);

  const isInRoom = useRef(false);
  const isLeftToHost = usePersistFn(
    (isEntering: boolean) => skipPauseShowCallOnNext.value !== undefined || (isPausedManually && !isEntering),
  );
  const resume = usePersistFn(
    async (isEntering: boolean) => {
      try {
        // A phone that was asleep may not know yet that the show was paused elsewhere.
        const snapshot = isEntering ? undefined : await liveStreamDoc(liveStreamId).get({ source: 'server' });
        const show = snapshot?.data();
        const hasLeft = !isInRoom.current || AppState.currentState === 'background';
        if (hasLeft || isLeftToHost(isEntering) || (show && isPausedByHand(show))) return;
        if (isForgotten(liveStreamId)) return;
        await livestreamsService.liveStreamApiControllerResumeLiveStream({ liveStreamId });
      } catch (failure) {
        onErrorIgnore(failure);
      }
    },
    // When a host comes back to a paused show, two effects call this at the same time: they share one request.
    { decorator: memorizeWhileInFlight },
  );

  const beat = usePersistFn(() => {
    if (isForgotten(liveStreamId)) dispatchOnAir({ type: 'forgotten' });
    else if (!isInterrupted && !localStreamingPoorQuality$.value) noteOnAir(liveStreamId);
  });
  useEffect(() => {
    // A device that was asleep learns late that the show was paused, and would broadcast until then. So check here when
    // it last broadcast.
    const beating = merge(isAppInForeground$, interval(BEAT)).subscribe(beat);
    return () => beating.unsubscribe();
  }, [beat]);

  const canGoOn = isInterrupted && isConnected && isAppInForeground;
  useEffect(() => {
    if (!canGoOn) return;
    void resume(false);
    // Keep trying: the request may be lost, or the server may pause the show again when it notices that another window
    // of the host has closed.
    const trying = interval(NEXT_TRY).subscribe(() => void resume(false));
    return () => trying.unsubscribe();
  }, [canGoOn, resume]);

  useEffect(() => {
    const pause = (tries = 1) => {
      if (isLeftToHost(false)) return;
      const pauseRequest = { manually: false };
      retry(
        () => livestreamsService.liveStreamApiControllerPauseLiveStream({ liveStreamId, pauseRequest }),
        tries,
      ).catch(onErrorIgnore);
    };
    isInRoom.current = true;
    const isEntering = onAir$.value?.state === 'asked';
    // The host may have paused the show in this room, and now resume it in another room above.
    if (isEntering && skipPauseShowCallOnNext.value === 'pauseManually')
      skipPauseShowCallOnNext.next(undefined);
    const following = isAppInForeground$
      .pipe(
        switchMap((isHere) => {
          if (isHere) return of(true);
          // Android stops the app's timers as it leaves the screen: a pause that waits for one is never sent.
          if (Platform.OS === 'android') return isAskingForCamera$.value ? EMPTY : of(false);
          return timer(SHORT_ABSENCE).pipe(map(() => false));
        }),
        distinctUntilChanged(),
        concatMap(async (isHere, index) => (isHere ? resume(index === 0 && isEntering) : pause())),
      )
      .subscribe();
    return () => {
      following.unsubscribe();
      isInRoom.current = false;
      const isInOtherShow = !!onAir$.value && onAir$.value.liveStreamId !== liveStreamId;
      // No pause if the host only stopped broadcasting in this room: that was reported already, or the broadcast goes
      // on elsewhere.
      if (isInOtherShow || !isRoomOpen(liveStreamId)) pause();
      // If this device has slept for long, the server may not know of the interruption, and viewers wouldn't see that
      // the show is paused. Retry, because the connection is only just coming back.
      else if (isForgotten(liveStreamId)) pause(5);
    };
  }, [liveStreamId, livestreamsService, isLeftToHost, resume, skipPauseShowCallOnNext]);
  return null;
};
