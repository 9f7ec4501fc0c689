import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useIsAppActive } from '@/services/async/useIsAppActive';
import { cloud, databaseServerNow } from '@/services/cloud';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useDeviceId } from '@/services/identity/useDeviceId';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { isConnected$ } from '@/services/presence/isConnected$';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

interface ViewDurationTrackingProps {
  /** The show's branch of the realtime database. */
  viewerRef: string;
  /** Defaults to the user's id. */
  account?: string;
}

/**
 * Adds an entry for the viewer, and returns a function to close it. The server closes it by itself if the connection is
 * lost, which is arranged before anything is written.
 */
const openEntry = (viewerRef: string, viewer: { uid: string; account: string; deviceId: string }) => {
  const entry = cloud.database().ref(viewerRef).push();
  const disconnectWrites = entry.onDisconnect();
  const open = async () => {
    await disconnectWrites.update({ disconnected_at: databaseServerNow });
    await entry.update({ ...viewer, startedAt: databaseServerNow });
  };
  const opened = open();
  const close = async () => {
    await opened;
    await entry.update({ leftAt: databaseServerNow });
    await disconnectWrites.cancel();
  };
  opened.catch(onErrorIgnore);
  return () => void close().catch(onErrorIgnore);
};

/** Records an entry for each period in which the user has the show on the screen. */
export const ViewDurationTracking = ({ viewerRef, account }: ViewDurationTrackingProps) => {
  const uid = useCurrentUserId();
  const deviceId = useDeviceId();
  const isFocused = useIsFocused();
  const isAppActive = useIsAppActive();
  const isConnected = useLocalObservable(() => isConnected$, [], false);
  const isViewing = isFocused && isAppActive && isConnected;
  useEffect(() => {
    if (uid && isViewing) return openEntry(viewerRef, { uid, account: account ?? uid, deviceId });
  }, [uid, isViewing, viewerRef, account, deviceId]);
  return null;
};
