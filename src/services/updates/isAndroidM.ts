import { Platform } from 'react-native';
import { getPlatformApiLevel } from './getPlatformApiLevel';

/** Where notifications need the user's permission at run time. */
export const isAndroidM = () => Platform.OS === 'android' && getPlatformApiLevel() >= 33;
