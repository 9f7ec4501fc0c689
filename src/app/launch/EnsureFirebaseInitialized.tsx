import { memo, type PropsWithChildren, useEffect, useState } from 'react';
import { cloud } from '@/services/cloud';
import { LaunchTrackEndSpan } from './launchSpans';
import { beginLaunchTrackingSpan } from './launchTracker';

const span = 'firebase-initialization';

/** Waits until it is known whether a user is signed in. */
export const EnsureFirebaseInitialized = memo(({ children }: PropsWithChildren) => {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    if (isReady) return;
    beginLaunchTrackingSpan(span);
    return cloud.auth.onAuthStateChanged(() => setIsReady(true));
  }, [isReady]);
  return isReady && <LaunchTrackEndSpan name={span}>{children}</LaunchTrackEndSpan>;
});
