import { nativeApplicationVersion } from 'expo-application';
import { appEnvironment } from '@/services/environment';

/** The version of the app that the store has installed, whatever bundle it runs. */
export const getNativeAppVersion = () => nativeApplicationVersion || appEnvironment.version;
