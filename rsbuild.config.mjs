// The web build for visitors and for the tests in e2e. The phone app and `npm run dev` use Metro.
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { defineConfig, rspack } from '@rsbuild/core';

const require = createRequire(import.meta.url);
const { appConfig, buildStamp, publicSettings } = require('./tools/settings');
require('./tools/keys').checkKeys(process.env);

const app = appConfig();
const env = {
  ...publicSettings(process.env),
  ...buildStamp(process.env),
  EXPO_OS: 'web',
  NODE_ENV: 'production',
};

/** Modules that nearly every visit needs. They load with the app, as each later `import()` would cost a round trip. */
const awaited = [
  ...(env.EXPO_PUBLIC_FIREBASE_CONFIG
    ? ['./src/services/cloud/firebase/firebaseCloud', './src/services/cloud/firebase/firebaseSdk']
    : ['./src/services/cloud/local/openLocalCloud']),
  '@statsig/js-client',
  './src/api/resources/HomeFeedApi',
  './src/api/resources/DiscoveryApi',
  './src/api/resources/SearchApi',
  // For the server's time: no auction is shown before it is known.
  './src/api/resources/CommonsApi',
  './src/components/images/KesImage',
  './src/appComponents/avatars/WiredAvatar',
];

const kinds = ['ts', 'tsx', 'mjs', 'js', 'jsx'];
/** Packages for React Native that ship uncompiled TypeScript, JSX and worklets. */
const raw = /node_modules\/(@?expo|@?react-native(?!-web\/)|@gorhom|@shopify)/;

/** Expo's configuration of Metro replaces two files of react-native-web. This does the same. */
const cli = dirname(require.resolve('@expo/cli/package.json', { paths: [require.resolve('expo')] }));
const shims = ['BackHandler/index.js', 'AppRegistry/AppContainer.js'].map((name) => {
  const file = `react-native-web/dist/exports/${name}`;
  return [require.resolve(file), join(cli, 'static/shims', file)];
});

/** The animation player's package does not export its WebAssembly. metro.config.js finds it likewise. */
const pagEngine = { 'libpag/lib/libpag.wasm$': join(dirname(require.resolve('libpag')), 'libpag.wasm') };

const folderOf = (name) => dirname(require.resolve(`${name}/package.json`));
const smaller = {
  // Draws ThumbHashes. The app's pictures have BlurHashes instead.
  [join(folderOf('expo-image'), 'src/utils/thumbhash/thumbhash.ts')]: false,
  // The app doesn't use the gesture library's old handlers, which need another large package.
  [join(folderOf('react-native-gesture-handler'), 'lib/module/web_hammer')]: false,
  // The compiled slider calls `require`, and so would add everything that React Native exports.
  '@react-native-community/slider$': join(folderOf('@react-native-community/slider'), 'src/Slider.tsx'),
};

export default defineConfig({
  source: {
    entry: { index: ['./index.browser.ts', ...awaited] },
    include: [raw],
    define: {
      __DEV__: 'false',
      global: 'globalThis',
      'process.env': `(${JSON.stringify(env)})`,
      'process.env.APP_MANIFEST': JSON.stringify(app),
    },
  },
  resolve: {
    // The database's SDK needs `re2js` only for a kind of query that the app doesn't use.
    alias: {
      'react-native$': 'react-native-web',
      re2js: false,
      ...Object.fromEntries(shims),
      ...pagEngine,
      ...smaller,
    },
    extensions: [...kinds.map((kind) => `.web.${kind}`), ...kinds.map((kind) => `.${kind}`), '.json'],
  },
  html: { template: 'tools/web/index.html', title: app.name },
  output: {
    dataUriLimit: 0,
    // Named in docs/deployment.md. Rsbuild's own default rises with its updates.
    overrideBrowserslist: ['safari >= 16', 'chrome >= 106', 'edge >= 106', 'firefox >= 115'],
  },
  performance: { printFileSize: false },
  tools: {
    swc: { jsc: { transform: { react: { runtime: 'automatic' } } } },
    bundlerChain: (chain, { CHAIN_ID }) => {
      chain.module.rules.delete(CHAIN_ID.RULE.IMAGE);
    },
    rspack: {
      node: { __filename: 'mock' },
      // If a module throws while it loads, a second import throws again, instead of returning incomplete exports.
      output: { strictModuleErrorHandling: true },
      // The first page needs the main tabs: as one file, they take one request.
      optimization: { splitChunks: { chunks: ({ name }) => name !== 'mainTabs' } },
      plugins: [
        // Makes Chromium compile what the first page needs while it downloads, instead of each function when it is first
        // called.
        new rspack.BannerPlugin({
          banner: '//# allFunctionsCalledOnLoad',
          raw: true,
          test: /js\/(async\/mainTabs\.)?[^/]+\.js$/,
          stage: rspack.Compilation.PROCESS_ASSETS_STAGE_OPTIMIZE_SIZE + 1,
        }),
      ],
      module: {
        rules: [
          // Packages mix `import` with `require`, and leave out file extensions so that `.web.js` files are found.
          {
            test: /\.js$/,
            include: /node_modules/,
            type: 'javascript/auto',
            resolve: { fullySpecified: false },
          },
          {
            test: /\.[jt]sx?$/,
            include: [join(import.meta.dirname, 'src'), /node_modules\/@gorhom/],
            enforce: 'post',
            loader: './tools/web/workletsLoader.js',
          },
          {
            test: /\.(png|webp|jpg)$/,
            oneOf: [
              { resourceQuery: /file/, type: 'asset/resource' },
              { type: 'javascript/auto', loader: './tools/web/pictureLoader.js' },
            ],
          },
          { test: /libpag\.wasm$/, type: 'asset/resource' },
          // Without reanimated, gestures run their callbacks directly. metro.config.js has the same rule.
          { test: /react-native-gesture-handler/, resolve: { alias: { 'react-native-reanimated': false } } },
        ],
      },
    },
  },
});
