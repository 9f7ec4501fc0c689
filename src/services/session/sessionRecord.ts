import { applicationId, nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { deviceName, isDevice, manufacturer, modelName } from 'expo-device';
import { Platform } from 'react-native';
import { cloud, serverNow } from '@/services/cloud';
import { getUserAgent } from '@/services/rest/getUserAgent';
import { buildRevision } from '@/services/updates/buildRevision';
import type { NotificationState } from './notificationState$';

const appVersion = () => {
  const native = [nativeApplicationVersion, nativeBuildVersion ?? 'unknown_native'].filter(Boolean).join('-');
  return `native: ${native} js: ${buildRevision.code}-${buildRevision.current.slice(0, 6)}`;
};

/** The fields of a session's document, with the present state of this device and this app. */
export const sessionRecord = (deviceId: string, notification: NotificationState) => ({
  platform: Platform.OS,
  deviceId,
  hasPushToken: notification.type === 'granted',
  pushToken: notification.type === 'granted' ? notification.token : cloud.fieldValueDelete,
  deviceModel: modelName ?? deviceName ?? manufacturer,
  loggedIn: true,
  lastUsed: serverNow,
  lastUsedAppId: applicationId ?? `web: ${location.host}`,
  lastUsedAppVersion: appVersion(),
  userAgent: getUserAgent(),
  ...(!isDevice && { isSimulator: true }),
});
