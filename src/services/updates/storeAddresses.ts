import { config } from '@/services/environment';

export const storeAddresses = {
  ios: config.appStoreUrl,
  android: `https://play.google.com/store/apps/details?id=${config.androidPackage}`,
};
