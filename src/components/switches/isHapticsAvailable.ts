import { deviceName } from 'expo-device';
import { Platform } from 'react-native';

const excludedDeviceNames = ['iPhone 7'];

export const isHapticsAvailable = (): boolean =>
  Platform.OS === 'android' ||
  (Platform.OS === 'ios' && !excludedDeviceNames.some((name) => deviceName?.includes(name)));
