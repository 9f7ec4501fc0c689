import { useEffect, useState } from 'react';
import { defaultCountdownSeconds, readCountdownSeconds } from '@/domain/auction/startingBid';
import type { PublicConfig } from '@/domain/publicConfig/PublicConfig';
import { cloud } from '@/services/cloud';
import { captureException } from '@/services/errors/captureException';

/** How long to wait for the configured value before using the default, in ms. */
const TIMEOUT = 5000;

/** How many seconds a bid near the end leaves for a higher one; undefined until that is known. */
export const useCountdownSeconds = (isNeeded: boolean) => {
  const [seconds, setSeconds] = useState<number>();
  useEffect(() => {
    if (!isNeeded) return;
    let isCurrent = true;
    const fallback = setTimeout(() => setSeconds(defaultCountdownSeconds), TIMEOUT);
    const applyConfig = (configured: unknown) => {
      clearTimeout(fallback);
      if (isCurrent) setSeconds(readCountdownSeconds(configured));
    };
    cloud
      .firestore()
      .doc<PublicConfig>('config/public_config')
      .get()
      .then((config) => applyConfig(config.data()?.auction_timer_countdown_seconds))
      .catch((failure) => {
        applyConfig(undefined);
        captureException(failure);
      });
    return () => {
      isCurrent = false;
      clearTimeout(fallback);
    };
  }, [isNeeded]);
  return seconds;
};
