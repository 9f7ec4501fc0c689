import { isE2ETesting } from '@/services/debugFlags/isE2ETesting';
import { readDebugFlag } from '@/services/debugFlags/readDebugFlag';
import { config } from '@/services/environment';
import AppStorage, { Key } from '@/services/storage/AppStorage';
import { getPermissionsStatus } from './getPermissionsStatus';
import { getRuntimePermission } from './getRuntimePermission';

/** Whether nobody has answered yet if this app may notify. */
export const isNeedRequestPermission = async () => {
  if (!config.isProd && (await readDebugFlag<boolean>('forceNotificationPrompt'))) return true;
  if (isE2ETesting()) return false;
  const status = await getPermissionsStatus();
  if (status !== 'denied' || !getRuntimePermission()) return status === 'undetermined';
  // There the system says "denied" also before it has ever asked.
  return (await AppStorage.getData(Key.AndroidNotificationPermissionStatus)) === null;
};
