import { Linking } from 'react-native';
import { cloud } from '@/services/cloud';
import { isWeb } from '@/services/environment';
import { notificationState$ } from '@/services/session/notificationState$';
import { requestUserPermission } from './requestUserPermission';

/** Asks for the permission. The system asks only once: whoever has refused before is led to its settings. */
export const enableNotification = async () => {
  if (isWeb || !cloud.push) return;
  await requestUserPermission();
  if (notificationState$.value.type === 'rejected') await Linking.openSettings();
};
