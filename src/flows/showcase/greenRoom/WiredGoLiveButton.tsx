import { Portal } from '@gorhom/portal';
import { useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useLiveStreamIdDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import { Colors } from '@/components/look/Colors';
import { isPaused, isRunning } from '@/domain/show/isPaused';
import { SwitchCameraActionButton } from '@/flows/showcase/actionBar/SwitchCameraActionButton';
import { useCommonActionButtonStyle } from '@/flows/showcase/actionBar/useCommonActionButtonStyle';
import { useFilmHere } from '@/flows/showcase/context/useFilmHere';
import { isHostedHere } from '@/flows/showcase/video/useNoteHostedShow';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { liveStreamDoc } from '@/services/shows/showDocuments';
import { FullScreenCountdownView } from './FullScreenCountdownView';

/** All that a host can do in the green room: look good, and begin. */
export const WiredGoLiveButton = () => {
  const liveStreamId = useLiveStreamIdDangerously();
  const { livestreamsService } = useServiceFactory();
  const [isCounting, setIsCounting] = useState(false);
  const cameraStyle = useCommonActionButtonStyle('horizontal', { withBidButton: false });
  usePageViewTracking((events) => events.goLiveGreenroomPageViewed());
  const filmHere = useFilmHere();
  const hasPressed = useRef(false);
  useEffect(
    () => () => {
      // The green room closes as the show begins: a camera that has given up before that has paused nothing yet.
      if (hasPressed.current) filmHere();
    },
    [filmHere],
  );
  /** A slow line may let the show begin once its host has left the room. */
  const pauseIfLeft = async () => {
    if (isHostedHere(liveStreamId)) return;
    const show = (await liveStreamDoc(liveStreamId).get({ source: 'server' })).data();
    if (!show || !isRunning(show) || isPaused(show)) return;
    const pauseRequest = { manually: false };
    await livestreamsService.liveStreamApiControllerPauseLiveStream({ liveStreamId, pauseRequest });
  };
  const { loading, onPromise: start } = useOnPromise(async () => {
    setIsCounting(false);
    // First, because the server's answer may be lost.
    hasPressed.current = true;
    filmHere();
    await livestreamsService.liveStreamApiControllerStartLiveStream({ liveStreamId });
    await pauseIfLeft().catch(onErrorIgnore);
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
