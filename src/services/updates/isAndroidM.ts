import { Platform } from 'react-native';

/** Where notifications need the user's permission at run time. */
export const isAndroidM = () => Platform.OS === 'android' && Number(Platform.Version) >= 33;
