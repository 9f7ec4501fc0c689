import { DeviceType, getDeviceTypeAsync } from 'expo-device';
import { lockAsync, OrientationLock } from 'expo-screen-orientation';
import { useEffect } from 'react';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';

const keepPhoneUpright = async () => {
  if ((await getDeviceTypeAsync()) === DeviceType.PHONE) await lockAsync(OrientationLock.PORTRAIT_UP);
};

/** Tablets may be turned, phones stay upright. */
export const usePortraitOnPhones = () => {
  useEffect(() => {
    keepPhoneUpright().catch(onErrorIgnore);
  }, []);
};
