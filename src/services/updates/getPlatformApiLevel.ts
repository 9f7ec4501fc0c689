import { Platform } from 'react-native';

/** Android's API level, for example 33 for Android 13. */
export const getPlatformApiLevel = () => Number(Platform.Version);
