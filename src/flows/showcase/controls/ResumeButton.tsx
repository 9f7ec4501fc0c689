import { StyleSheet, View } from 'react-native';
import { map, timer } from 'rxjs';
import { useCurrentShow, useIsCurrentShowNested } from '@/appComponents/currentShow/useCurrentShow';
import { useIsHost } from '@/appComponents/currentShow/useIsHost';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { AsyncButton } from '@/components/buttons/AsyncButton';
import { isPaused } from '@/domain/show/isPaused';
import { useFilmHere } from '@/flows/showcase/context/useFilmHere';
import { useDeviceId } from '@/services/identity/useDeviceId';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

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
  if (show.type !== 'liveShow' || !isHost || show.liveStream.primary.device !== deviceId) return null;
  return isPaused(show.liveStream) && <LastingPause liveStreamId={show.liveStream.id} />;
};

const styles = StyleSheet.create({
  // The host's note about the pause begins below, and may be long.
  place: { position: 'absolute', bottom: '60%', alignSelf: 'center', width: 160, marginBottom: 12 },
});
