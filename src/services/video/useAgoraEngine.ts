import { useEffect, useState } from 'react';
import { retry } from '@/services/async/retry';
import { makeDebug } from '@/services/debug';
import { captureException } from '@/services/errors/captureException';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import { getEngine } from './getEngine';
import type { VideoEngine } from './videoEngine';

const debug = makeDebug('agora-canvas');

/** Returns a video engine for the component, once it is ready. */
export const useAgoraEngine = () => {
  const [engine, setEngine] = useState<VideoEngine>();

  useEffect(() => {
    let isGone = false;
    const making = retry(getEngine);
    making.then((made) => {
      debug('rtc engine created');
      if (!isGone) setEngine(made);
    }, captureException);
    return () => {
      isGone = true;
      if (featureFlags.enablePiPMode) return;
      // Also ends an engine that is ready only after the unmount: in the phone app, the service would never be
      // released.
      making
        .then((made) => made.destroy())
        .then(() => debug('rtc engine destroyed'))
        .catch(onErrorIgnore);
    };
  }, []);

  return engine;
};
