import { useEffect, useRef } from 'react';
import { AppState, Platform } from 'react-native';
import { concatMap, distinctUntilChanged, EMPTY, interval, map, merge, of, switchMap, timer } from 'rxjs';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { isPausedByHand } from '@/domain/show/isPaused';
import { isInFront$ } from '@/services/async/isInFront$';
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
import { isRoomOpen, onAir$, tellOnAir } from '@/services/video/onAir$';

/** A glance at another app is no pause. */
const SHORT_ABSENCE = 2000;
const NEXT_TRY = 3000;
const BEAT = 1000;

interface BroadcastShowStatusTrackingProps {
  liveStreamId: string;
  /** The show is paused, but not by hand: its host was away, or the server had lost them. */
  isInterrupted?: boolean;
  /** The host has paused the show by hand, here or in another window. */
  isHeld?: boolean;
}

/**
 * Pauses the show while its host is away, and when the host leaves it. Goes on as soon as the host is back; with a show
 * that was paused by hand only when the host enters it anew, and with a forgotten one after a press.
 */
export const BroadcastShowStatusTracking = ({
  liveStreamId,
  isInterrupted = false,
  isHeld = false,
}: BroadcastShowStatusTrackingProps) => {
  const { livestreamsService } = useServiceFactory();
  const { skipPauseShowCallOnNext, localStreamingPoorQuality$ } = useShowCaseContext();
  const isInFront = useLocalObservable(() => isInFront$, [], false);
  const isConnected = useLocalObservable(() => isConnected$, [], false);

  const isInRoom = useRef(false);
  const isLeftToHost = usePersistFn(
    (isEntering: boolean) => skipPauseShowCallOnNext.value !== undefined || (isHeld && !isEntering),
  );
  const resume = usePersistFn(
    async (isEntering: boolean) => {
      try {
        // A phone that slept has not heard of a pause elsewhere.
        const heard = isEntering ? undefined : await liveStreamDoc(liveStreamId).get({ source: 'server' });
        const show = heard?.data();
        const hasLeft = !isInRoom.current || AppState.currentState === 'background';
        if (hasLeft || isLeftToHost(isEntering) || (show && isPausedByHand(show))) return;
        if (isForgotten(liveStreamId)) return;
        await livestreamsService.liveStreamApiControllerResumeLiveStream({ liveStreamId });
      } catch (failure) {
        onErrorIgnore(failure);
      }
    },
    // A host who comes back to a paused show has two reasons to go on.
    { decorator: memorizeWhileInFlight },
  );

  const beat = usePersistFn(() => {
    if (isForgotten(liveStreamId)) tellOnAir({ type: 'forgotten' });
    else if (!isInterrupted && !localStreamingPoorQuality$.value) noteOnAir(liveStreamId);
  });
  useEffect(() => {
    // A device that slept is told nothing, and would film until it hears of the pause.
    const beating = merge(isInFront$, interval(BEAT)).subscribe(beat);
    return () => beating.unsubscribe();
  }, [beat]);

  const canGoOn = isInterrupted && isConnected && isInFront;
  useEffect(() => {
    if (!canGoOn) return;
    void resume(false);
    // The server may lose the request, or hear only after it that another window of the host has closed.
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
    // Whoever has paused in this room may go on in one above it.
    if (isEntering && skipPauseShowCallOnNext.value === 'pauseManually')
      skipPauseShowCallOnNext.next(undefined);
    const following = isInFront$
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
      // Who has only stopped filming in the room has said so, and another window may be sending the show.
      if (isInOtherShow || !isRoomOpen(liveStreamId)) pause();
      // A device that slept may have told nobody of it, and only a pause has a "Resume". Its line is back in a moment.
      else if (isForgotten(liveStreamId)) pause(5);
    };
  }, [liveStreamId, livestreamsService, isLeftToHost, resume, skipPauseShowCallOnNext]);
  return null;
};
