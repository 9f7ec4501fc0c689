// The web build for visitors and walks. Phones and `npm run dev` stay with Metro.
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

/** What every visit waits for comes with the app: each later `import()` would cost a round trip. */
const awaited = [
  ...(env.EXPO_PUBLIC_FIREBASE_CONFIG
    ? ['./src/services/cloud/firebase/firebaseCloud', './src/services/cloud/firebase/firebaseSdk']
    : ['./src/services/cloud/local/openLocalCloud']),
  '@statsig/js-client',
  './src/api/resources/HomeFeedApi',
];

const kinds = ['ts', 'tsx', 'mjs', 'js', 'jsx'];
/** Packages for React Native ship TypeScript, JSX and worklets as they were written. */
const raw = /node_modules\/(@?expo|@?react-native(?!-web\/)|@gorhom|@shopify)/;

/** Expo replaces two files of react-native-web; the same ones serve here. */
const cli = dirname(require.resolve('@expo/cli/package.json', { paths: [require.resolve('expo')] }));
const shims = ['BackHandler/index.js', 'AppRegistry/AppContainer.js'].map((name) => {
  const file = `react-native-web/dist/exports/${name}`;
  return [require.resolve(file), join(cli, 'static/shims', file)];
});

/** The animation player's package does not export its WebAssembly. metro.config.js finds it likewise. */
const pagEngine = { 'libpag/lib/libpag.wasm$': join(dirname(require.resolve('libpag')), 'libpag.wasm') };

export default defineConfig({
  source: {
    entry: { index: ['./index.ts', ...awaited] },
    include: [raw],
    define: {
      __DEV__: 'false',
      global: 'globalThis',
      'process.env': `(${JSON.stringify(env)})`,
      'process.env.APP_MANIFEST': JSON.stringify(app),
    },
  },
  resolve: {
    // `re2js` serves a kind of query that the app does not use, and the database's SDK brings it along.
    alias: { 'react-native$': 'react-native-web', re2js: false, ...Object.fromEntries(shims), ...pagEngine },
    extensions: [...kinds.map((kind) => `.web.${kind}`), ...kinds.map((kind) => `.${kind}`), '.json'],
  },
  html: { template: 'tools/web/index.html', title: app.name },
  output: { dataUriLimit: 0 },
  performance: { printFileSize: false },
  tools: {
    swc: { jsc: { transform: { react: { runtime: 'automatic' } } } },
    bundlerChain: (chain, { CHAIN_ID }) => {
      chain.module.rules.delete(CHAIN_ID.RULE.IMAGE);
    },
    rspack: {
      node: { __filename: 'mock' },
      // A module that threw throws the same again when its page is asked for anew, and hands out no half of itself.
      output: { strictModuleErrorHandling: true },
      plugins: [
        // Chromium then compiles the app while it arrives, and not function by function when it starts.
        new rspack.BannerPlugin({
          banner: '//# allFunctionsCalledOnLoad',
          raw: true,
          entryOnly: true,
          stage: rspack.Compilation.PROCESS_ASSETS_STAGE_OPTIMIZE_SIZE + 1,
        }),
      ],
      module: {
        rules: [
          // These packages mix `import` with `require`, and leave out endings so that `.web.js` is found.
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
          // Without reanimated, gestures run their callbacks directly. metro.config.js has the twin of this rule.
          { test: /react-native-gesture-handler/, resolve: { alias: { 'react-native-reanimated': false } } },
        ],
      },
    },
  },
});
