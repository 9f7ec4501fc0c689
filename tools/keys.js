// A build for customers needs the deployment's keys; only development and tests run on the local backend.
// docs/deployment.md says what each one is.
const needed = [
  'EXPO_PUBLIC_ENV',
  'EXPO_PUBLIC_API_ENDPOINT',
  'EXPO_PUBLIC_WEB_URL',
  'EXPO_PUBLIC_FIREBASE_CONFIG',
  'EXPO_PUBLIC_AGORA_APP_ID',
  'EXPO_PUBLIC_STRIPE_PUBLISHABLE_KEY',
  'EXPO_PUBLIC_SITE_URL',
  'EXPO_PUBLIC_APP_FILES_URL',
  'EXPO_PUBLIC_CHAT_GATEWAY_WS_ENDPOINT',
  'EXPO_PUBLIC_CLIPS_ENDPOINT',
  'EXPO_PUBLIC_POST_LINKS_ENDPOINT',
  'EXPO_PUBLIC_SELLER_DASHBOARD_URL',
  'EXPO_PUBLIC_INITIALS_AVATAR_ENDPOINT',
];
exports.needed = needed;

/** Whether the settings name a cloud (Firebase). An app without one needs the local backend. */
exports.hasCloud = (environment) => !!environment.EXPO_PUBLIC_FIREBASE_CONFIG;

exports.checkKeys = (environment) => {
  const isLocal = environment.EXPO_PUBLIC_LOCAL_BACKEND && environment.EXPO_PUBLIC_ENV !== 'production';
  if (environment.NODE_ENV !== 'production' || isLocal) return;
  const missing = needed.filter((name) => !environment[name]);
  if (missing.length)
    throw new Error(`A production build needs the deployment's keys. Missing: ${missing.join(', ')}`);
};
