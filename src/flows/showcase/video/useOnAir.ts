import { useEffect, useLayoutEffect, useRef } from 'react';
import { useIsCurrentShowNested } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useAudioController } from '@/components/playback/useAudioController';
import type { LiveStream } from '@/domain/show/LiveStream';
import { roleIn } from '@/domain/show/onAir';
import { useIsAppActive } from '@/services/async/useIsAppActive';
import { usePersistFn } from '@/services/async/usePersistFn';
import { isWeb } from '@/services/environment';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useDeviceId } from '@/services/identity/useDeviceId';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useStableRef } from '@/services/observables/useStableRef';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { isForgotten } from '@/services/video/lastOnAir';
import { dispatchOnAir, isOnAir, isRoomOpen, onAir$, openRooms$ } from '@/services/video/onAir$';
import { useSharedMicrophone } from './useSharedMicrophone';

/** Reports what happens in this room to `onAir$`, and returns what the room has to do. */
export const useOnAir = (liveStream: LiveStream) => {
  const { id: liveStreamId } = liveStream;
  const { wayIn, muted$ } = useShowCaseContext();
  const isNested = useIsCurrentShowNested();
  const { livestreamsService } = useServiceFactory();
  const uid = useCurrentUserId();
  const deviceId = useDeviceId();
  const role = roleIn(liveStream, { uid, deviceId });

  const order = useAudioController()?.order ?? 0;
  const room = useStableRef(() => ({ liveStreamId, order }));
  const [openRooms] = useBehaviorSubject(openRooms$);
  const endCall = usePersistFn(() => {
    livestreamsService
      .liveStreamApiControllerEndTwoWayStream({ liveStreamId })
      .then(() => {
        // An open room waits for the show's document, which changes later and still names the guest.
        if (!isRoomOpen(liveStreamId)) dispatchOnAir({ type: 'callEnded', liveStreamId });
      })
      .catch(onErrorIgnore);
  });
  // A layout effect, so that all other cleanups of a closing room can already check whether another one is open.
  useLayoutEffect(() => {
    if (isNested) return;
    openRooms$.next([...openRooms$.value, room]);
    return () => {
      openRooms$.next(openRooms$.value.filter((other) => other !== room));
      if (isRoomOpen(liveStreamId)) return;
      const isGuest = isOnAir(liveStreamId) && onAir$.value?.as === 'guest';
      dispatchOnAir({ type: 'lastRoomClosed', liveStreamId });
      if (isGuest) endCall();
    };
  }, [room, liveStreamId, isNested, endCall]);

  const isAppActive = useIsAppActive();
  // A phone app has no other window, so it always counts as in front: opening the control centre, for example, is only
  // a short absence.
  const isInFront = isAppActive || !isWeb;
  const hasEntered = useRef(false);
  /** The show as it was before this device broadcast it, or when this room opened in front. */
  const seenBefore = useRef(isInFront ? liveStream : undefined);
  useEffect(() => {
    const me = { uid, deviceId };
    // Once this device has stopped broadcasting, start over: the next call is handled like the first one.
    if (liveStream.primary.device !== deviceId && liveStream.secondary?.device !== deviceId) {
      hasEntered.current = false;
      seenBefore.current = liveStream;
    }
    // The role can appear late, when a host signs in here. If the user goes on air in another window instead, this one
    // waits until they switch to it.
    if (role && isAppActive && !hasEntered.current) {
      hasEntered.current = true;
      const isTurnedTo = !seenBefore.current || !roleIn(seenBefore.current, me);
      // On the web, `muted$` still holds the preview's sound setting, not a choice about the microphone: start muted.
      const isMuted = isWeb || muted$.value;
      const isRestarted = !isWeb && !isTurnedTo;
      const way = { wayIn, isTurnedTo, isRestarted, isForgotten: isForgotten(liveStream.id) };
      dispatchOnAir({ type: 'entered', ...way, liveStream, me, isMuted });
    }
    dispatchOnAir({ type: 'showChanged', liveStream, me, isInFront });
  }, [wayIn, liveStream, role, isAppActive, isInFront, uid, deviceId, muted$]);

  const [onAir] = useBehaviorSubject(onAir$);
  const here = !isNested && onAir?.liveStreamId === liveStreamId ? onAir : undefined;
  const hasLeft = here?.state === 'left' && role === 'guest';
  // The request to end the call may have been lost, or never sent because the app was closed. The server refuses it from
  // a guest who has signed out, so it is sent once they sign in again.
  const hasToEndCall = hasLeft && liveStream.secondary?.userId === uid;
  useEffect(() => {
    if (hasToEndCall) endCall();
  }, [hasToEndCall, endCall]);

  const onAirAs = here && !hasLeft && here.as === role ? role : undefined;
  // A host's show counts as on air from the press on. A guest's counts only once confirmed, because the guest's answer
  // may have been lost and the call may be over.
  const onAirShowId = onAir?.as === 'host' || onAir?.state === 'on' ? onAir.liveStreamId : undefined;
  const fromBelow = [...openRooms].sort((one, other) => one.order - other.order);
  const playingRoom = openRooms.find((other) => other.liveStreamId === onAirShowId) ?? fromBelow.at(-1);
  /** Another room of the show lies over this one. */
  const isCovered = fromBelow
    .slice(fromBelow.indexOf(room) + 1)
    .some((other) => other.liveStreamId === liveStreamId);
  /** Video is paid for by the minute, so a preview in a hidden tab stops, unless its sound is on. */
  const isIdle = isNested && !isAppActive && muted$.value;
  // Starts with the press, because the response may be late or lost.
  useSharedMicrophone(muted$, here?.state !== 'left' ? here?.liveStreamId : undefined);
  return {
    /**
     * Whether this room may use the video engine. The phone app has only one, for one channel: it belongs to the show
     * on air, or else to the room on top. A browser can be in several channels, but only once in each.
     */
    hasEngine: !!onAirAs || (isWeb ? !isCovered && !isIdle : playingRoom === (isNested ? undefined : room)),
    /** The role in which this window broadcasts the show. */
    onAirAs,
    /** This device broadcasts the show, but this window doesn't. */
    isPassingBy: !!role && !onAirAs && !hasLeft,
    /** True for the first of the show's open rooms, which sends the video. The rooms above display the same one. */
    isSender: openRooms.find((other) => other.liveStreamId === liveStreamId) === room,
  };
};
