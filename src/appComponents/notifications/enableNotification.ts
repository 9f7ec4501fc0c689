import { Linking } from 'react-native';
import { requestUserPermission } from './requestUserPermission';

/** Asks for the permission. The system asks only once: whoever has refused before is led to its settings. */
export const enableNotification = async () => {
  if (!(await requestUserPermission())) await Linking.openSettings();
};
