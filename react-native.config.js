// A vendor's native packages are linked only into builds that have its key: the app loads them only then.
const { dependencies } = require('./package.json');

require('./tools/settings').loadEnvFile();

const packagesOfKey = {
  EXPO_PUBLIC_FIREBASE_CONFIG: Object.keys(dependencies).filter((name) =>
    name.startsWith('@react-native-firebase/'),
  ),
  EXPO_PUBLIC_AGORA_APP_ID: ['react-native-agora', 'agora-react-native-rtm'],
};
const leftOut = Object.entries(packagesOfKey).flatMap(([key, names]) => (process.env[key] ? [] : names));

module.exports = {
  dependencies: Object.fromEntries(
    leftOut.map((name) => [name, { platforms: { android: null, ios: null } }]),
  ),
};
