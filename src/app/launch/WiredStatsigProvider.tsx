import { type PropsWithChildren, useEffect, useState } from 'react';
import { flagClient } from '@/services/flags/flagClient';
import { LaunchTrackEndSpan } from './launchSpans';
import { beginLaunchTrackingSpan } from './launchTracker';

const span = 'statsig-initialization';

/** Waits for the feature flags before it renders its children, but only for a limited time. */
export const WiredStatsigProvider = ({ children }: PropsWithChildren) => {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    beginLaunchTrackingSpan(span);
    flagClient.open().then(() => setIsReady(true));
  }, []);
  return isReady && <LaunchTrackEndSpan name={span}>{children}</LaunchTrackEndSpan>;
};
