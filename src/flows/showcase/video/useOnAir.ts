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
import { isOnAir, isRoomOpen, onAir$, openRooms$, tellOnAir } from '@/services/video/onAir$';
import { useSharedMicrophone } from './useSharedMicrophone';

/** Tells the window's record what happens in this room, and reads from it what the room has to do. */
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
      .then(() => tellOnAir({ type: 'callEnded', liveStreamId }))
      .catch(onErrorIgnore);
  });
  // Whatever else a closing room does can ask then whether another one is open.
  useLayoutEffect(() => {
    if (isNested) return;
    openRooms$.next([...openRooms$.value, room]);
    return () => {
      openRooms$.next(openRooms$.value.filter((other) => other !== room));
      if (isRoomOpen(liveStreamId)) return;
      const isGuest = isOnAir(liveStreamId) && onAir$.value?.as === 'guest';
      tellOnAir({ type: 'lastRoomClosed', liveStreamId });
      if (isGuest) endCall();
    };
  }, [room, liveStreamId, isNested, endCall]);

  const isAppActive = useIsAppActive();
  // A phone's app has no other window: who opens the control centre, or comes by a push message, is away for a moment.
  const isInFront = isAppActive || !isWeb;
  const hasEntered = useRef(false);
  /** The show before this device sent it, or as this room opened in front. */
  const seenBefore = useRef(isInFront ? liveStream : undefined);
  useEffect(() => {
    const me = { uid, deviceId };
    // Once this device has stopped sending the show, the next call counts as the first did.
    if (liveStream.primary.device !== deviceId && liveStream.secondary?.device !== deviceId) {
      hasEntered.current = false;
      seenBefore.current = liveStream;
    }
    // A host may sign in here once the room is open. Whoever goes on air in another window has pressed nothing here: this
    // one waits until they turn to it.
    if (role && isAppActive && !hasEntered.current) {
      hasEntered.current = true;
      const isTurnedTo = !seenBefore.current || !roleIn(seenBefore.current, me);
      // A browser's room takes over the sound of a preview, which says nothing of the microphone.
      const isMuted = isWeb || muted$.value;
      const isRestarted = !isWeb && !isTurnedTo;
      const way = { wayIn, isTurnedTo, isRestarted, isForgotten: isForgotten(liveStream.id) };
      tellOnAir({ type: 'entered', ...way, liveStream, me, isMuted });
    }
    tellOnAir({ type: 'showChanged', liveStream, me, isInFront });
  }, [wayIn, liveStream, role, isAppActive, isInFront, uid, deviceId, muted$]);

  const [onAir] = useBehaviorSubject(onAir$);
  const here = !isNested && onAir?.liveStreamId === liveStreamId ? onAir : undefined;
  const hasLeft = here?.state === 'left' && role === 'guest';
  // The end of the call was lost, or is still on its way.
  useEffect(() => {
    if (hasLeft) endCall();
  }, [hasLeft, endCall]);

  const filmedAs = here && !hasLeft && here.as === role ? role : undefined;
  // A guest's answer may be lost, and the call over. A host's show is here from the press on.
  const filmedShow = onAir?.as === 'host' || onAir?.state === 'on' ? onAir.liveStreamId : undefined;
  const fromBelow = [...openRooms].sort((one, other) => one.order - other.order);
  const playingRoom = openRooms.find((other) => other.liveStreamId === filmedShow) ?? fromBelow.at(-1);
  /** Another room of the show lies over this one. */
  const isCovered = fromBelow
    .slice(fromBelow.indexOf(room) + 1)
    .some((other) => other.liveStreamId === liveStreamId);
  /** A preview in a hidden tab would be paid for by the minute. With its sound on, somebody may listen. */
  const isIdle = isNested && !isAppActive && muted$.value;
  // From the press on: its answer may take a while, or be lost.
  useSharedMicrophone(muted$, here?.state !== 'left' ? here?.liveStreamId : undefined);
  return {
    /**
     * A phone has one video engine, for one channel: the show on air keeps it, else the room on top has it. A browser
     * may be in several channels, but in each once.
     */
    hasEngine: !!filmedAs || (isWeb ? !isCovered && !isIdle : playingRoom === (isNested ? undefined : room)),
    /** As whom this window films in the show. */
    filmedAs,
    /** The show is sent from this device, and not from this window. */
    isPassingBy: !!role && !filmedAs && !hasLeft,
    /** The first of the show's rooms sends; those above it show the same picture. */
    isSender: openRooms.find((other) => other.liveStreamId === liveStreamId) === room,
  };
};
