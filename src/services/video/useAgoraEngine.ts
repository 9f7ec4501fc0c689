import { useEffect, useState } from 'react';
import { retry } from '@/services/async/retry';
import { makeDebug } from '@/services/debug';
import { captureException } from '@/services/errors/captureException';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import { getEngine } from './getEngine';
import type { VideoEngine } from './videoEngine';

const debug = makeDebug('agora-canvas');

/** A video engine of the component's own, once it is made. */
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
      // An engine that is made too late has to go as well: it would hold its channel open unseen.
      making
        .then((made) => made.destroy())
        .then(() => debug('rtc engine destroyed'))
        .catch(onErrorIgnore);
    };
  }, []);

  return engine;
};
