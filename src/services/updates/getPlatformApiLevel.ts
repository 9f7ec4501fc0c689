import { Platform } from 'react-native';

/** Android's own number for its releases. */
export const getPlatformApiLevel = () => Number(Platform.Version);
