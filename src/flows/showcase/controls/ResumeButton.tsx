import { StyleSheet, View } from 'react-native';
import { interval, map, merge, timer } from 'rxjs';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useIsHost } from '@/appComponents/currentShow/useIsHost';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { AsyncButton } from '@/components/buttons/AsyncButton';
import { isPaused, isRunning } from '@/domain/show/isPaused';
import type { LiveStream } from '@/domain/show/LiveStream';
import { useGoOnAir } from '@/flows/showcase/context/useGoOnAir';
import { useDeviceId } from '@/services/identity/useDeviceId';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { isForgotten } from '@/services/video/lastOnAir';
import { onAir$ } from '@/services/video/onAir$';

/** Delays the button: the show may resume by itself, and a tap meant for the video mustn't put the host on air. */
const isPauseLasting$ = timer(1000).pipe(map(() => true));

const LastingPause = ({ liveStreamId }: { liveStreamId: string }) => {
  const { livestreamsService } = useServiceFactory();
  const { skipPauseShowCallOnNext } = useShowCaseContext();
  const device = useDeviceId();
  const goOnAir = useGoOnAir('host');
  const isShown = useLocalObservable(() => isPauseLasting$, [], false);
  const resume = async () => {
    goOnAir();
    await livestreamsService.liveStreamApiControllerResumeLiveStream({
      liveStreamId,
      // Another device may have broadcast the show until now.
      resumeLiveStreamRequest: { device },
    });
    skipPauseShowCallOnNext.next(undefined);
  };
  return (
    isShown && (
      <View style={styles.place}>
        <AsyncButton title="Resume" onPress={resume} />
      </View>
    )
  );
};

/** Renders the button while the show is paused, or if this device, which broadcasts it, last did so over an hour ago. */
const ResumeWhenOffAir = ({ liveStream }: { liveStream: LiveStream }) => {
  const { id, primary } = liveStream;
  const isFromHere = primary.device === useDeviceId();
  // If the device has slept for long, the server may not know of the pause yet. Check every second, because the host
  // may also resume the show in another window.
  const isOffAir$ = () => merge(onAir$, interval(1000)).pipe(map(() => isForgotten(id)));
  const isOffAir = useLocalObservable(isOffAir$, [id], false);
  return (isPaused(liveStream) || (isFromHere && isOffAir)) && <LastingPause liveStreamId={id} />;
};

/** Lets the host resume a show that doesn't resume by itself. It then goes on from this device. */
export const ResumeButton = () => {
  const show = useCurrentShow();
  const isHost = useIsHost();
  if (show.type !== 'liveShow' || !isHost) return null;
  return isRunning(show.liveStream) && <ResumeWhenOffAir liveStream={show.liveStream} />;
};

const styles = StyleSheet.create({
  // Above the host's note about the pause, which may be long and grows downwards.
  place: { position: 'absolute', bottom: '60%', alignSelf: 'center', width: 160, marginBottom: 12 },
});
