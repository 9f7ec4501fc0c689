import { isE2ETesting } from '@/services/debugFlags/isE2ETesting';
import { safeMarkDevFlag } from '@/services/debugFlags/safeMarkDevFlag';
import AppStorage, { Key } from '@/services/storage/AppStorage';
import { getPermissionsStatus } from './getPermissionsStatus';
import { getRuntimePermission } from './getRuntimePermission';

const isAlwaysNeeded = safeMarkDevFlag(false);

/** Whether the user hasn't decided yet about notifications. */
export const isNeedRequestPermission = async () => {
  if (isAlwaysNeeded) return true;
  if (isE2ETesting()) return false;
  const status = await getPermissionsStatus();
  if (status !== 'denied' || !getRuntimePermission()) return status === 'undetermined';
  // Android 13 and later report "denied" even before the user was ever asked.
  return (await AppStorage.getData(Key.AndroidNotificationPermissionStatus)) === null;
};
