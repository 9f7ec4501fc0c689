import { cloud } from '@/services/cloud';
import type { Push } from '@/services/cloud/cloud';
import { notificationState$ } from '@/services/session/notificationState$';
import { getRuntimePermission } from './getRuntimePermission';
import { notificationDebug } from './notificationDebug';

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

/** On iPhones the token follows the system's own, which comes late or, without a line, not at all. */
const publishToken = async (push: Push) => {
  const publish = (token: string) => notificationState$.next({ type: 'granted', token });
  try {
    publish(await push.getToken());
  } catch (failure) {
    notificationDebug.error('no token yet: %s', failure);
    const stop = push.onTokenRefresh((token) => {
      stop();
      publish(token);
    });
  }
};

/** Reads whether this device may show notifications, without asking anybody. */
export const getPermissionsStatus = async (): Promise<PermissionsStatus> => {
  if (!cloud.push) return 'granted';
  try {
    const { status, isAllowed } = await readFromSystem();
    if (isAllowed) await publishToken(cloud.push);
    return status;
  } catch (failure) {
    notificationDebug.error('the permission can’t be read: %s', failure);
    return 'undetermined';
  }
};
