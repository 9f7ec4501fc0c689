import { useEffect } from 'react';
import { useIsAppActive } from '@/services/async/useIsAppActive';
import { useDeviceId } from '@/services/identity/useDeviceId';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { useObservable } from '@/services/observables/useObservable';
import { currentUserId$ } from '@/services/session/currentUserId$';
import { isConnected$ } from './isConnected$';
import { openPresence } from './openPresence';

/** Writes a presence entry for each period in which the user is connected and has the app in the foreground. */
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
