import { Portal } from '@gorhom/portal';
import { useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useLiveStreamIdDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { Colors } from '@/components/look/Colors';
import { SwitchCameraActionButton } from '@/flows/showcase/actionBar/SwitchCameraActionButton';
import { useCommonActionButtonStyle } from '@/flows/showcase/actionBar/useCommonActionButtonStyle';
import { useFilmHere } from '@/flows/showcase/context/useFilmHere';
import { isHostedHere } from '@/flows/showcase/video/useNoteHostedShow';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { FullScreenCountdownView } from './FullScreenCountdownView';

/** All that a host can do in the green room: look good, and begin. */
export const WiredGoLiveButton = () => {
  const liveStreamId = useLiveStreamIdDangerously();
  const { livestreamsService } = useServiceFactory();
  const [isCounting, setIsCounting] = useState(false);
  const cameraStyle = useCommonActionButtonStyle('horizontal', { withBidButton: false });
  usePageViewTracking((events) => events.goLiveGreenroomPageViewed());
  const { mayFilm$, skipPauseShowCallOnNext } = useShowCaseContext();
  const filmHere = useFilmHere();
  const hasPressed = useRef(false);
  useEffect(
    () => () => {
      // The green room closes as the show begins: a camera that has given up before that has paused nothing yet.
      if (hasPressed.current) filmHere();
    },
    [filmHere],
  );
  const { loading, onPromise: start } = useOnPromise(async () => {
    setIsCounting(false);
    // First, because the server's answer may be lost.
    hasPressed.current = true;
    filmHere();
    await livestreamsService.liveStreamApiControllerStartLiveStream({ liveStreamId });
    // A host who has left the room before a slow line let the show begin is not there to send it, unless they are back.
    // A pause by hand keeps its note.
    const isLeft = !mayFilm$.observed && !isHostedHere(liveStreamId);
    if (isLeft && skipPauseShowCallOnNext.value === undefined)
      await livestreamsService
        .liveStreamApiControllerPauseLiveStream({ liveStreamId, pauseRequest: { manually: false } })
        .catch(onErrorIgnore);
  });
  return (
    <View style={styles.row}>
      <Button
        title="Go Live"
        backgroundColor={Colors.White}
        loading={loading}
        onPress={() => setIsCounting(true)}
        style={styles.button}
      />
      {Platform.OS !== 'web' && <SwitchCameraActionButton style={cameraStyle} />}
      {isCounting && (
        <Portal hostName="portal">
          <FullScreenCountdownView show onComplete={start} />
        </Portal>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  button: { flex: 1 },
});
