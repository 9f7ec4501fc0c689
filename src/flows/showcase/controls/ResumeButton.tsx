import { StyleSheet, View } from 'react-native';
import { map, merge, timer } from 'rxjs';
import { useCurrentShow, useIsCurrentShowNested } from '@/appComponents/currentShow/useCurrentShow';
import { useIsHost } from '@/appComponents/currentShow/useIsHost';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { AsyncButton } from '@/components/buttons/AsyncButton';
import { isPaused, isRunning } from '@/domain/show/isPaused';
import { useFilmHere } from '@/flows/showcase/context/useFilmHere';
import { isAppInForeground$ } from '@/services/async/isAppInForeground$';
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
  const isNested = useIsCurrentShowNested();
  const filmHere = useFilmHere('host');
  const isShown = useLocalObservable(() => isPauseLasting$, [], false);
  const resume = async () => {
    filmHere();
    // From a preview, the show's own page has been opened, which resumes the show by itself.
    if (!isNested) await livestreamsService.liveStreamApiControllerResumeLiveStream({ liveStreamId });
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

/** Lets the host resume a show that doesn't resume by itself, on the device that broadcasts it. */
export const ResumeButton = () => {
  const show = useCurrentShow();
  const isHost = useIsHost();
  const deviceId = useDeviceId();
  const { liveStream } = show.type === 'liveShow' ? show : {};
  const id = liveStream?.id ?? '';
  // After a long sleep the device may have failed to tell the server of the pause.
  const isOffHere$ = () => merge(onAir$, isAppInForeground$).pipe(map(() => isForgotten(id)));
  const isOffHere = useLocalObservable(isOffHere$, [id], false);
  if (!liveStream || !isHost || liveStream.primary.device !== deviceId) return null;
  const isOff = isPaused(liveStream) || (isRunning(liveStream) && isOffHere);
  return isOff && <LastingPause liveStreamId={id} />;
};

const styles = StyleSheet.create({
  // The host's note about the pause begins below, and may be long.
  place: { position: 'absolute', bottom: '60%', alignSelf: 'center', width: 160, marginBottom: 12 },
});
