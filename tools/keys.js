// A build for customers needs the deployment's keys; only development and tests run on the local backend.
const needed = [
  'EXPO_PUBLIC_API_ENDPOINT',
  'EXPO_PUBLIC_WEB_URL',
  'EXPO_PUBLIC_FIREBASE_CONFIG',
  'EXPO_PUBLIC_AGORA_APP_ID',
];

exports.hasKeys = (environment) => needed.every((name) => environment[name]);

exports.checkKeys = (environment) => {
  if (environment.NODE_ENV !== 'production' || environment.EXPO_PUBLIC_LOCAL_BACKEND) return;
  const missing = needed.filter((name) => !environment[name]);
  if (missing.length)
    throw new Error(`A production build needs the deployment's keys. Missing: ${missing.join(', ')}`);
};
