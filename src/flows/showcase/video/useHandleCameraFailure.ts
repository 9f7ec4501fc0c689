import { useEffect, useState } from 'react';
import { Linking } from 'react-native';
import { useCurrentShowAsLiveStreamDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import { isPaused, isRunning } from '@/domain/show/isPaused';
import { usePersistFn } from '@/services/async/usePersistFn';
import { isWeb } from '@/services/environment';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { showAlert } from '@/services/errors/showAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { dispatchOnAir } from '@/services/video/onAir$';

/** Time for the video of another browser window to arrive, if one broadcasts the show as well. In ms. */
const MOMENT = 2000;

/** Phones don't ask again for a permission that was denied for good. */
const settings = { text: 'Go to Settings', onPress: () => Linking.openSettings().catch(onErrorAlert) };

interface BroadcastState {
  isPrimaryStreamer: boolean;
  /** Another window of this device sends the show as well. */
  isSentElsewhere: boolean;
}

/**
 * Returns a function to call when the camera fails to open. It alerts the user. A host also goes off air, and the show
 * is paused unless another window sends the host's video.
 */
export const useHandleCameraFailure = ({ isPrimaryStreamer, isSentElsewhere }: BroadcastState) => {
  const liveStream = useCurrentShowAsLiveStreamDangerously();
  const { livestreamsService } = useServiceFactory();
  const [hasNoCamera, setHasNoCamera] = useState(false);

  const giveUp = usePersistFn(async () => {
    setHasNoCamera(false);
    const isShowWithoutVideo = isPrimaryStreamer && isRunning(liveStream) && !isSentElsewhere;
    dispatchOnAir({ type: 'cameraFailed' });
    if (isShowWithoutVideo && !isPaused(liveStream))
      await livestreamsService
        .liveStreamApiControllerPauseLiveStream({
          liveStreamId: liveStream.id,
          pauseRequest: { manually: false },
        })
        .catch(onErrorIgnore);
    await showAlert(
      'Your camera or microphone did not open.',
      `Another app may be using it, or its use may be blocked.${isShowWithoutVideo ? ' Your show is paused: press "Resume" to try again.' : ''}`,
      isWeb ? undefined : [settings, { text: 'OK' }],
    );
  });
  useEffect(() => {
    if (!hasNoCamera) return;
    const timer = setTimeout(giveUp, isSentElsewhere || !isWeb ? 0 : MOMENT);
    return () => clearTimeout(timer);
  }, [hasNoCamera, isSentElsewhere, giveUp]);
  return usePersistFn(() => setHasNoCamera(true));
};
