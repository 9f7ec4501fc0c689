import { cloud, databaseServerNow } from '@/services/cloud';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';

const HEARTBEAT = 60_000;

/**
 * Marks a user as online on this device, until the returned function is called. If the connection is lost, the server
 * marks them as offline; this is arranged before anything is written.
 */
export const openPresence = (uid: string, deviceId: string) => {
  const entry = cloud.database().ref(`/status/${uid}/devices/${deviceId}`).push();
  const onDisconnect = entry.onDisconnect();
  let isClosed = false;
  let heartbeat: ReturnType<typeof setInterval> | undefined;

  const cancel = () => onDisconnect.cancel().catch(onErrorIgnore);
  const markLeft = async () => {
    await entry.update({ left_at: databaseServerNow, state: 'offline' });
    await cancel();
  };
  const open = async () => {
    await onDisconnect.update({ state: 'offline', disconnected_at: databaseServerNow });
    if (isClosed) return cancel();
    try {
      await entry.set({
        first_connected_at: databaseServerNow,
        last_connected_at: databaseServerNow,
        state: 'online',
      });
    } catch {
      return cancel();
    }
    if (isClosed) return markLeft();
    heartbeat = setInterval(
      () => entry.update({ last_connected_at: databaseServerNow }).catch(onErrorIgnore),
      HEARTBEAT,
    );
  };
  open().catch(onErrorIgnore);

  return () => {
    isClosed = true;
    if (!heartbeat) return; // `open` still runs, and cleans up itself
    clearInterval(heartbeat);
    markLeft().catch(onErrorIgnore);
  };
};
