// A phone lets an app detect only those other apps that it has declared. src/services/sharing posts to these.
const { withAndroidManifest, withInfoPlist } = require('expo/config-plugins');

const packages = ['com.facebook.katana', 'com.instagram.android'];
const schemes = ['fb', 'facebook-stories', 'instagram', 'instagram-stories'];

const namePackages = (config) => {
  const { manifest } = config.modResults;
  manifest.queries ??= [];
  const named = manifest.queries.flatMap((query) => query.package ?? []).map(({ $ }) => $['android:name']);
  const missing = packages.filter((name) => !named.includes(name));
  if (missing.length)
    manifest.queries.push({ package: missing.map((name) => ({ $: { 'android:name': name } })) });
  return config;
};

const nameSchemes = (config) => {
  const { LSApplicationQueriesSchemes: named = [] } = config.modResults;
  config.modResults.LSApplicationQueriesSchemes = [...new Set([...named, ...schemes])];
  return config;
};

module.exports = (config) => withInfoPlist(withAndroidManifest(config, namePackages), nameSchemes);
