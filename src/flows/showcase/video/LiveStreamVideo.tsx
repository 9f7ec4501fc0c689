import { type Ref, Suspense } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useCanvasLayoutStyle } from '@/components/playback/useCanvasLayoutStyle';
import { useKeepAwake } from '@/components/playback/useKeepAwake';
import { ShowPermission } from '@/domain/enums/shows';
import { isPaused, isPausedByHand, isRunning, kHostHasPaused } from '@/domain/show/isPaused';
import type { LiveStream } from '@/domain/show/LiveStream';
import { UseHook } from '@/services/async/UseHook';
import { useDeviceId } from '@/services/identity/useDeviceId';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { AgoraCanvas } from './AgoraCanvas';
import { BroadcastShowStatusTracking } from './BroadcastShowStatusTracking';
import { ConnectionToAgoraIsPoor } from './ConnectionToAgoraIsPoor';
import { Indicator } from './Indicator';
import { PracticeModeAlert } from './PracticeModeAlert';
import { SharedCanvas } from './SharedCanvas';
import { ShowIsMuted } from './ShowIsMuted';
import { useIsOutOfSight } from './useIsOutOfSight';
import { useOnAir } from './useOnAir';
import { useReturnToGreenRoom } from './useReturnToGreenRoom';
import { useTrackWatchingLiveStream } from './useTrackWatchingLiveStream';
import { ViewDurationTracking } from './ViewDurationTracking';

interface LiveStreamVideoProps {
  liveStream: LiveStream;
  /** The view of which screenshots of the show are taken. */
  viewRef: Ref<View>;
  /** Ignored for a host or guest on air, whose microphone would be muted too. */
  shouldBeMuted: boolean;
}

/** The video of a live show, with the notices over it. Also reports the broadcast and the viewers to the server. */
export const LiveStreamVideo = ({ liveStream, viewRef, shouldBeMuted }: LiveStreamVideoProps) => {
  const { id, primary, secondary, permission, streamPausedText } = liveStream;
  const { rtcToken$, muted$ } = useShowCaseContext();
  const [token] = useBehaviorSubject(rtcToken$);
  const [muted, setMuted] = useBehaviorSubject(muted$);
  const uid = useCurrentUserId();
  const deviceId = useDeviceId();
  const canvasStyle = useCanvasLayoutStyle();
  const { hasEngine, onAirAs, isPassingBy, isSender } = useOnAir(liveStream);
  const isPrimaryStreamer = onAirAs === 'host';
  const isGuest = onAirAs === 'guest';
  const hasPaused = isPaused(liveStream);
  useReturnToGreenRoom(liveStream, isPrimaryStreamer && isSender);
  const isOutOfSight = useIsOutOfSight(hasPaused);
  useKeepAwake('live-show');
  if (!token) return null;

  const streamers = {
    primaryStreamerDeviceId: primary.device ?? '',
    isPrimaryStreamer,
    secondaryStreamerDeviceId: secondary?.device ?? undefined,
    isSecondaryStreamer: isGuest,
    isPaused: hasPaused,
    style: canvasStyle,
  };
  const isHostsAlone = !primary.status?.initialized;
  const hasVideo =
    hasEngine &&
    (!isHostsAlone || uid === primary.userId) &&
    !isPassingBy &&
    !(isPrimaryStreamer && isOutOfSight);
  return (
    <>
      <Suspense>
        <UseHook hook={useTrackWatchingLiveStream} />
      </Suspense>
      <ViewDurationTracking
        viewerRef={`liveStreamViewers/${id}`}
        account={`${uid ?? 'public'} ${deviceId}`}
      />
      {isPrimaryStreamer && isSender && isRunning(liveStream) && (
        <BroadcastShowStatusTracking
          liveStreamId={id}
          isInterrupted={hasPaused && !isPausedByHand(liveStream)}
          isPausedManually={isPausedByHand(liveStream)}
        />
      )}
      {isPrimaryStreamer && isSender && permission === ShowPermission.None && <PracticeModeAlert />}
      <Pressable
        accessible={false}
        tabIndex={-1}
        style={styles.touch}
        onPress={() => onAirAs || isPassingBy || setMuted(false)}
      >
        <View ref={viewRef} collapsable={false} pointerEvents="box-only" style={StyleSheet.absoluteFill}>
          {hasVideo &&
            (onAirAs && !isSender ? (
              <SharedCanvas {...streamers} />
            ) : (
              <AgoraCanvas {...streamers} token={token} muted={muted || (shouldBeMuted && !onAirAs)} />
            ))}
          <ConnectionToAgoraIsPoor />
          {hasPaused && <Indicator text={streamPausedText || kHostHasPaused} />}
          {onAirAs && !hasPaused && <ShowIsMuted />}
        </View>
      </Pressable>
    </>
  );
};

const styles = StyleSheet.create({ touch: { flex: 1, cursor: 'auto' } });
