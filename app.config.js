// Lays a deployment's settings over app.json; without them app.json holds as it is. See docs/deployment.md.
// Not TypeScript: Expo reads that only through the compiler's script interface, which TypeScript 7 lacks.
const { existsSync } = require('node:fs');
const { join } = require('node:path');
const { buildStamp } = require('./tools/settings');

const serviceFiles = { android: './google-services.json', ios: './GoogleService-Info.plist' };
const cloudPlugins = ['app', 'auth', 'messaging'].map((name) => `@react-native-firebase/${name}`);

/** The cloud's pods need static frameworks, and the messaging pod asks for a part of React Native's sources. */
const podProperties = { useFrameworks: 'static', buildReactNativeFromSource: true };
/** Beside React Native's sources each stops at a "non-modular header" unless it is forced to link statically. */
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
/** The path leads from the folder `ios`. */
const videoPods = [{ name: 'React-Codegen', path: '../tools/pods' }];

module.exports = ({ config, projectRoot }) => {
  const { env } = process;
  const app = structuredClone(config);
  app.scheme = env.EXPO_PUBLIC_SCHEME || app.scheme;
  app.android.package = env.EXPO_PUBLIC_ANDROID_PACKAGE || app.android.package;

  // The stores take a release only under a higher number than the one before.
  const { EXPO_PUBLIC_REVISION: commitHash, EXPO_PUBLIC_BUILD_CODE: commitCount } = buildStamp(env);
  app.android.versionCode = Math.max(1, Number(commitCount));
  app.ios.buildNumber = String(app.android.versionCode);

  if (env.EXPO_PUBLIC_FIREBASE_CONFIG || env.EXPO_PUBLIC_AGORA_APP_ID) {
    // A second entry of this plugin would take the first one's settings back.
    const [, { ios }] = app.plugins.find(([name]) => name === 'expo-build-properties');
    Object.assign(
      ios,
      podProperties,
      env.EXPO_PUBLIC_FIREBASE_CONFIG && { forceStaticLinking: cloudPods },
      env.EXPO_PUBLIC_AGORA_APP_ID && { extraPods: videoPods },
    );
  }

  // Comes with the video package, for sharing the screen, which the app does not do; Google Play would ask why.
  if (env.EXPO_PUBLIC_AGORA_APP_ID)
    app.android.blockedPermissions = ['android.permission.FOREGROUND_SERVICE_MEDIA_PROJECTION'];

  // Without the key react-native.config.js leaves the packages out, which these plugins would call.
  if (env.EXPO_PUBLIC_FIREBASE_CONFIG) {
    const found = Object.entries(serviceFiles).filter(([, file]) => existsSync(join(projectRoot, file)));
    for (const [system, file] of found) app[system].googleServicesFile = file;
    if (found.length) app.plugins.push(...cloudPlugins);
  }

  if (env.EXPO_PUBLIC_UPDATES_URL) {
    // The app's own policy asks for updates, and takes only those that name a target version.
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
