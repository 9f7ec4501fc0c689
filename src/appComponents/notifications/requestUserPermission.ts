import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { cloud } from '@/services/cloud';
import { isWeb } from '@/services/environment';
import { notificationState$ } from '@/services/session/notificationState$';
import AppStorage, { Key } from '@/services/storage/AppStorage';
import { getRuntimePermission, type RuntimePermission } from './getRuntimePermission';
import { publishToken } from './publishToken';

const askAtRuntime = async (runtime: RuntimePermission) => {
  const answer = await runtime.request();
  void AppStorage.storeData(Key.AndroidNotificationPermissionStatus, answer);
  return answer === 'granted';
};

/** Has the system ask for the notification permission. Resolves to whether it is granted. */
export const requestUserPermission = async () => {
  const { push } = cloud;
  if (isWeb || !push) return true;
  const runtime = getRuntimePermission();
  const isAllowed = runtime ? await askAtRuntime(runtime) : (await push.requestPermission()) !== 'denied';
  AnalyticEvents.default.appPushNotificationPermissionGrant({ status: isAllowed ? 'granted' : 'rejected' });
  if (isAllowed) void publishToken(push);
  else notificationState$.next({ type: 'rejected' });
  return isAllowed;
};
