const applicationId = process.env.EXPO_PUBLIC_ANDROID_PACKAGE || 'live.kestrix.app';

/** Where phones get the app, and its newest version. */
export const storeAddresses = {
  ios: process.env.EXPO_PUBLIC_APP_STORE_URL || 'https://apps.apple.com/us/app/id1500000000?ls=1',
  android: `https://play.google.com/store/apps/details?id=${applicationId}`,
};
