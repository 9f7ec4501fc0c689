import { Linking } from 'react-native';
import { requestUserPermission } from './requestUserPermission';

/** Asks for the notification permission. If it is refused now or was before, this opens the system's settings. */
export const enableNotification = async () => {
  if (!(await requestUserPermission())) await Linking.openSettings();
};
