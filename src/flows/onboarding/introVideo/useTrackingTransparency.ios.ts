import { PermissionStatus, useTrackingPermissions } from 'expo-tracking-transparency';
import { useEffect, useRef } from 'react';
import { isDebugEnabled, makeDebug } from '@/services/debug';
import { userPrivateProfileDoc } from '@/services/profiles/userPrivateProfileDoc';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

const debug = makeDebug('app-tracking-transparency', isDebugEnabled('appTrackingTransparency'));

const record = async (uid: string | undefined, status: PermissionStatus) => {
  if (!uid) return debug('%s, but nobody is signed in', status);
  try {
    await userPrivateProfileDoc(uid).update({ iOSTrackingTransparencySetting: status });
    debug('recorded: %s', status);
  } catch (failure) {
    debug.error('not recorded: %s', failure);
  }
};

/**
 * Asks once for the tracking permission, and saves the answer for the signed-in user, also if that user signs in later.
 */
export const useTrackingTransparency = () => {
  const uid = useCurrentUserId();
  const [permission, ask] = useTrackingPermissions();
  const hasAsked = useRef(false);
  const status = permission?.status;
  useEffect(() => {
    if (!status) return;
    if (status !== PermissionStatus.UNDETERMINED || hasAsked.current) return void record(uid, status);
    hasAsked.current = true;
    ask().then((answer) => record(uid, answer.status), debug.error);
  }, [status, uid, ask]);
};
