import { Platform } from 'react-native';
import { getPlatformApiLevel } from './getPlatformApiLevel';

/** Whether this is Android 13 or later, where notifications need the user's permission. */
export const isAndroidM = () => Platform.OS === 'android' && getPlatformApiLevel() >= 33;
