import { config } from '@/services/environment';

/** Where phones get the app, and its newest version. */
export const storeAddresses = {
  ios: config.appStoreUrl,
  android: `https://play.google.com/store/apps/details?id=${config.androidPackage}`,
};
