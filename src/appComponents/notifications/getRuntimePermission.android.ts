import { PermissionsAndroid } from 'react-native';
import { isAndroidM } from '@/services/updates/isAndroidM';
import type { RuntimePermission } from './getRuntimePermission';

const { POST_NOTIFICATIONS } = PermissionsAndroid.PERMISSIONS;

export const getRuntimePermission = (): RuntimePermission | null =>
  isAndroidM()
    ? {
        check: () => PermissionsAndroid.check(POST_NOTIFICATIONS),
        request: () => PermissionsAndroid.request(POST_NOTIFICATIONS),
      }
    : null;
