import { useEffect } from 'react';
import { useIsAppActive } from '@/services/async/useIsAppActive';
import { useDeviceId } from '@/services/identity/useDeviceId';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { useObservable } from '@/services/observables/useObservable';
import { currentUserId$ } from '@/services/session/currentUserId$';
import { isConnected$ } from './isConnected$';
import { openPresence } from './openPresence';

/** One entry for each time in which the user has the app in front and is connected. */
export const OnLineStatusTracking = () => {
  const uid = useObservable(currentUserId$, 'OnLineStatusTracking-current-user-id');
  const deviceId = useDeviceId();
  const isActive = useIsAppActive();
  const isConnected = useLocalObservable(() => isConnected$, [], false);
  useEffect(() => {
    if (uid && isActive && isConnected) return openPresence(uid, deviceId);
  }, [uid, deviceId, isActive, isConnected]);
  return null;
};
