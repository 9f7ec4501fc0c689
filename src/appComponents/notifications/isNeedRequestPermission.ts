import { isE2ETesting } from '@/services/debugFlags/isE2ETesting';
import { safeMarkDevFlag } from '@/services/debugFlags/safeMarkDevFlag';
import AppStorage, { Key } from '@/services/storage/AppStorage';
import { getPermissionsStatus } from './getPermissionsStatus';
import { getRuntimePermission } from './getRuntimePermission';

const isAlwaysNeeded = safeMarkDevFlag(false);

/** Whether nobody has answered yet if this app may notify. */
export const isNeedRequestPermission = async () => {
  if (isAlwaysNeeded) return true;
  if (isE2ETesting()) return false;
  const status = await getPermissionsStatus();
  if (status !== 'denied' || !getRuntimePermission()) return status === 'undetermined';
  // There the system says "denied" also before it has ever asked.
  return (await AppStorage.getData(Key.AndroidNotificationPermissionStatus)) === null;
};
