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
import { tellOnAir } from '@/services/video/onAir$';

/** In which the picture of a browser's other window that sends the show arrives. */
const MOMENT = 2000;

/** A phone that was refused for good never asks again. */
const settings = { text: 'Go to Settings', onPress: () => Linking.openSettings().catch(onErrorAlert) };

interface Filming {
  isPrimaryStreamer: boolean;
  /** Another window of this device sends the show as well. */
  isSentElsewhere: boolean;
}

/** For a camera that does not open: whoever was to be filmed reads it, and nobody waits for a host's picture. */
export const useGiveUpFilming = ({ isPrimaryStreamer, isSentElsewhere }: Filming) => {
  const liveStream = useCurrentShowAsLiveStreamDangerously();
  const { livestreamsService } = useServiceFactory();
  const [hasNoCamera, setHasNoCamera] = useState(false);

  const giveUp = usePersistFn(async () => {
    setHasNoCamera(false);
    const isNobodyFilmed = isPrimaryStreamer && isRunning(liveStream) && !isSentElsewhere;
    tellOnAir({ type: 'cameraFailed' });
    if (isNobodyFilmed && !isPaused(liveStream))
      await livestreamsService
        .liveStreamApiControllerPauseLiveStream({
          liveStreamId: liveStream.id,
          pauseRequest: { manually: false },
        })
        .catch(onErrorIgnore);
    await showAlert(
      'Your camera or microphone did not open.',
      `Another app may be using it, or its use may be blocked.${isNobodyFilmed ? ' Your show is paused: press "Resume" to try again.' : ''}`,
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
