// Expo's configuration: app.json, plus what a deployment's settings change in it. See docs/deployment.md.
// Not in TypeScript: Expo would read it through the compiler's JavaScript API, which TypeScript 7 lacks.
const { existsSync } = require('node:fs');
const { join } = require('node:path');
const { buildStamp } = require('./tools/settings');

const serviceFiles = { android: './google-services.json', ios: './GoogleService-Info.plist' };
const cloudPlugins = ['app', 'auth', 'messaging'].map((name) => `@react-native-firebase/${name}`);

/** Firebase's pods need static frameworks. Agora's messaging pod needs a React Native that is built from source. */
const podProperties = { useFrameworks: 'static', buildReactNativeFromSource: true };
/** With React Native built from source, these pods fail on a "non-modular header" unless they are linked statically. */
const cloudPods = [
  'Analytics',
  'App',
  'Auth',
  'Database',
  'Firestore',
  'Functions',
  'Messaging',
  'RemoteConfig',
  'Storage',
].map((name) => `RNFB${name}`);
/** The path is relative to the `ios` folder. */
const videoPods = [{ name: 'React-Codegen', path: '../tools/pods' }];

module.exports = ({ config, projectRoot }) => {
  const { env } = process;
  const app = structuredClone(config);
  app.scheme = env.EXPO_PUBLIC_SCHEME || app.scheme;
  app.android.package = env.EXPO_PUBLIC_ANDROID_PACKAGE || app.android.package;

  // The stores accept a release only if its build number is higher than that of the previous one.
  const { EXPO_PUBLIC_REVISION: commitHash, EXPO_PUBLIC_BUILD_CODE: commitCount } = buildStamp(env);
  app.android.versionCode = Math.max(1, Number(commitCount));
  app.ios.buildNumber = String(app.android.versionCode);

  if (env.EXPO_PUBLIC_FIREBASE_CONFIG || env.EXPO_PUBLIC_AGORA_APP_ID) {
    // Extend the plugin's entry in app.json: a second entry for the same plugin would undo its settings.
    const [, { ios }] = app.plugins.find(([name]) => name === 'expo-build-properties');
    Object.assign(
      ios,
      podProperties,
      env.EXPO_PUBLIC_FIREBASE_CONFIG && { forceStaticLinking: cloudPods },
      env.EXPO_PUBLIC_AGORA_APP_ID && { extraPods: videoPods },
    );
  }

  // The video package requests this permission for screen sharing, which the app lacks. Google Play would ask why.
  if (env.EXPO_PUBLIC_AGORA_APP_ID)
    app.android.blockedPermissions = ['android.permission.FOREGROUND_SERVICE_MEDIA_PROJECTION'];

  // These plugins add native code that calls the Firebase packages, which are linked only with this key.
  if (env.EXPO_PUBLIC_FIREBASE_CONFIG) {
    const found = Object.entries(serviceFiles).filter(([, file]) => existsSync(join(projectRoot, file)));
    for (const [system, file] of found) app[system].googleServicesFile = file;
    if (found.length) app.plugins.push(...cloudPlugins);
  }

  if (env.EXPO_PUBLIC_UPDATES_URL) {
    // The app checks for updates itself (createUpdatePolicy.ts), and installs only those whose `targetVersion` matches.
    app.updates = {
      enabled: true,
      url: env.EXPO_PUBLIC_UPDATES_URL,
      checkAutomatically: 'ON_ERROR_RECOVERY',
    };
    app.extra = { targetVersion: app.version, commitHash, commitCount, ...app.extra };
  }

  if (env.EXPO_PUBLIC_WEB_URL) {
    const { hostname: host } = new URL(env.EXPO_PUBLIC_WEB_URL);
    app.ios.associatedDomains = [`applinks:${host}`];
    app.android.intentFilters = [
      {
        action: 'VIEW',
        autoVerify: true,
        data: [{ scheme: 'https', host }],
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ];
  }
  return app;
};
