import { cloud } from '@/services/cloud';
import { getRuntimePermission } from './getRuntimePermission';
import { notificationDebug } from './notificationDebug';
import { publishToken } from './publishToken';

export type PermissionsStatus = 'granted' | 'denied' | 'undetermined';

const readFromSystem = async (): Promise<{ status: PermissionsStatus; isAllowed: boolean }> => {
  const runtime = getRuntimePermission();
  if (runtime) {
    const isAllowed = await runtime.check();
    return { status: isAllowed ? 'granted' : 'denied', isAllowed };
  }
  const { getPermissionsAsync, IosAuthorizationStatus } = await import('expo-notifications');
  const { status, granted, ios } = await getPermissionsAsync();
  return { status, isAllowed: granted || ios?.status === IosAuthorizationStatus.PROVISIONAL };
};

/** Reads the notification permission, without asking the user for it. */
export const getPermissionsStatus = async (): Promise<PermissionsStatus> => {
  if (!cloud.push) return 'granted';
  try {
    const { status, isAllowed } = await readFromSystem();
    if (isAllowed) void publishToken(cloud.push);
    return status;
  } catch (failure) {
    notificationDebug.error('the permission can’t be read: %s', failure);
    return 'undetermined';
  }
};
