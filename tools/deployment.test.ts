import { execFileSync } from 'node:child_process';
import { mkdirSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join, resolve } from 'node:path';
import { compileModsAsync } from 'expo/config-plugins';
import withBuildProperties from 'expo-build-properties';

const { checkKeys, needed } = require('./keys');
const { buildStamp, publicSettings } = require('./settings');

type Settings = Record<string, string>;
const keys: Settings = Object.fromEntries(needed.map((name: string) => [name, 'https://market.test']));
const read = (file: string) => readFileSync(file, 'utf8');
const { expo: appJson } = JSON.parse(read('app.json'));

const environment = process.env;
let folder: string;
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'deployment-'));
});
afterEach(() => {
  process.env = environment;
  rmSync(folder, { recursive: true });
});

/** Loads a module of the project as a build with only these settings does. */
const load = (file: string, settings: Settings) => {
  const others = Object.entries(environment).filter(([name]) => !(name in publicSettings(environment)));
  process.env = { ...Object.fromEntries(others), NODE_ENV: 'test', EXPO_NO_DOTENV: '1', ...settings };
  jest.resetModules();
  return require(resolve(file));
};
const configure = (settings: Settings) =>
  load('app.config.js', settings)({ config: appJson, projectRoot: folder });
const always = appJson.plugins.map((plugin: unknown) => JSON.stringify(plugin));
const addedPlugins = (settings: Settings) =>
  configure(settings).plugins.filter((plugin: unknown) => !always.includes(JSON.stringify(plugin)));

test('a production build fails and names its missing keys, but a local build needs none', () => {
  const build = (settings: Settings) => () => checkKeys({ NODE_ENV: 'production', ...settings });
  expect(build(keys)).not.toThrow();
  expect(build({ ...keys, EXPO_PUBLIC_STRIPE_PUBLISHABLE_KEY: '', EXPO_PUBLIC_SITE_URL: '' })).toThrow(
    /Missing: EXPO_PUBLIC_STRIPE_PUBLISHABLE_KEY, EXPO_PUBLIC_SITE_URL$/,
  );
  expect(build({ EXPO_PUBLIC_LOCAL_BACKEND: '/' })).not.toThrow();
  expect(build({ EXPO_PUBLIC_LOCAL_BACKEND: '/', EXPO_PUBLIC_ENV: 'production' })).toThrow('Missing');
});

test('with only the required keys, no URL points to the local backend, and every service that a page needs has a URL', () => {
  const { appEnvironment, config } = load('src/services/environment.ts', keys);
  const values = {
    ...appEnvironment,
    ...config,
    ...load('src/domain/constants.ts', keys),
    appFile: load('src/domain/appFileUrl.ts', keys).appFileUrl('default-store-reel.mp4'),
    ...load('src/services/updates/whatsNewLink.ts', keys),
  };
  expect(Object.entries(values).filter(([, value]) => String(value).startsWith('/'))).toEqual([]);
  const address = expect.stringMatching(/^https:/);
  expect(values).toMatchObject({
    imageResizeEndpoint: '',
    zqEventTrackingEndpoint: '',
    chatGatewayWsEndpoint: address,
    awsApiBaseUrl: address,
    quorviaKeslinksApiEndPoint: address,
    sellerDashboardUrl: address,
    initialsAvatarEndpoint: address,
  });
});

test('docs/deployment.md lists exactly the settings that the app reads', () => {
  const namesIn = (text: string) => [...new Set(text.match(/EXPO_PUBLIC_[A-Z\d_]+/g))].sort();
  const sources = readdirSync('src', { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
    .map((file) => join('src', file));
  expect(namesIn(read('docs/deployment.md'))).toEqual(
    namesIn([...sources, 'app.config.js'].map(read).join('\n')),
  );
});

test('the settings of a phone build enable the cloud, updates and links, which are off by default', () => {
  const cloud = { EXPO_PUBLIC_FIREBASE_CONFIG: '{}' };
  expect(addedPlugins(cloud)).toEqual([['expo-build-properties', expect.anything()]]);
  for (const file of ['google-services.json', 'GoogleService-Info.plist'])
    writeFileSync(join(folder, file), '');
  expect(configure({})).toMatchObject(appJson);
  expect(addedPlugins(cloud)).toContain('@react-native-firebase/app');
  expect(
    configure({
      ...cloud,
      EXPO_PUBLIC_WEB_URL: 'https://market.test',
      EXPO_PUBLIC_UPDATES_URL: 'https://updates.test',
      EXPO_PUBLIC_SCHEME: 'market',
    }),
  ).toMatchObject({
    scheme: 'market',
    updates: { enabled: true, url: 'https://updates.test' },
    extra: { targetVersion: appJson.version },
    ios: { googleServicesFile: './GoogleService-Info.plist', associatedDomains: ['applinks:market.test'] },
    android: {
      googleServicesFile: './google-services.json',
      intentFilters: [{ autoVerify: true, data: [{ scheme: 'https', host: 'market.test' }] }],
    },
  });
});

test('the Android app does not request access to all photos and videos, which its store refuses', () => {
  const command = ['node_modules/expo/bin/cli', 'config', '--type', 'introspect', '--json'];
  const written = JSON.parse(execFileSync('node', command, { encoding: 'utf8' }));
  const { manifest } = written._internal.modResults.android.manifest;
  const permissions = JSON.stringify(manifest['uses-permission']);
  expect(permissions).toContain('android.permission.CAMERA');
  expect(permissions).not.toMatch(/READ_MEDIA_(IMAGES|VIDEO|AUDIO)/);
});

test('the vendors’ iOS pods are linked as required, and React-Codegen comes from this project', async () => {
  const podsWith = async (setting: string) => {
    const [[, { ios }]] = addedPlugins({ [setting]: 'a' });
    expect(ios.enableSceneSupport).toBe(true);
    mkdirSync(join(folder, 'ios'), { recursive: true });
    // `enableSceneSupport` would change the app's Swift file, which this folder lacks.
    const app = withBuildProperties(
      { name: 'a', slug: 'a' },
      { ios: { ...ios, enableSceneSupport: undefined } },
    );
    await compileModsAsync(app, { projectRoot: folder, platforms: ['ios'] });
    const written = JSON.parse(read(join(folder, 'ios/Podfile.properties.json')));
    expect(written).toMatchObject({
      'ios.useFrameworks': 'static',
      'ios.buildReactNativeFromSource': 'true',
    });
    return {
      linkedStatically: JSON.parse(written['ios.forceStaticLinking']),
      extra: JSON.parse(written['apple.extraPods'] ?? '[]'),
    };
  };
  const cloudPackages = 'node_modules/@react-native-firebase';
  const podspecs = readdirSync(cloudPackages)
    .flatMap((name) => readdirSync(join(cloudPackages, name)))
    .filter((file) => file.endsWith('.podspec'));
  expect(await podsWith('EXPO_PUBLIC_FIREBASE_CONFIG')).toEqual({
    linkedStatically: podspecs.map((file) => basename(file, '.podspec')).sort(),
    extra: [],
  });
  const { linkedStatically, extra } = await podsWith('EXPO_PUBLIC_AGORA_APP_ID');
  expect([linkedStatically, extra]).toEqual([[], [{ name: 'React-Codegen', path: expect.any(String) }]]);
  expect(read(join('ios', extra[0].path, 'React-Codegen.podspec'))).toContain("s.dependency 'ReactCodegen'");
});

test.each([
  ['412', 412],
  // The stores refuse the number 0, which a build gets from a source tree without a repository.
  ['0', 1],
])('build %s gets the number %i in both app stores', (code, number) =>
  expect(configure({ EXPO_PUBLIC_BUILD_CODE: code })).toMatchObject({
    android: { versionCode: number },
    ios: { buildNumber: `${number}` },
  }),
);

test.each<[Settings, string[]]>([
  [{}, ['agora', 'firebase']],
  [{ EXPO_PUBLIC_FIREBASE_CONFIG: '{}' }, ['agora']],
  [{ EXPO_PUBLIC_AGORA_APP_ID: 'a' }, ['firebase']],
  [keys, []],
])('a vendor’s native packages are linked only with its key (%#)', (settings, vendorsLeftOut) => {
  const packages = Object.keys(JSON.parse(read('package.json')).dependencies).filter(
    (name) => name.includes('react-native') && vendorsLeftOut.some((vendor) => name.includes(vendor)),
  );
  expect(load('react-native.config.js', settings).dependencies).toEqual(
    Object.fromEntries(packages.map((name) => [name, { platforms: { android: null, ios: null } }])),
  );
});

test('a build is labelled with its commit, unless there is none or the settings name another revision', () => {
  const stamp = (revision: string, code: string) => ({
    EXPO_PUBLIC_VERSION: appJson.version,
    EXPO_PUBLIC_REVISION: revision,
    EXPO_PUBLIC_BUILD_CODE: code,
  });
  expect(buildStamp({}, folder)).toEqual(stamp('0'.repeat(40), '0'));

  // A minimal environment: in a git hook, git's own variables would point to the project's repository.
  const env = { PATH: environment.PATH, NODE_ENV: 'test' } as const;
  const git = (...command: string[]) =>
    execFileSync('git', ['-c', 'user.name=Ann', '-c', 'user.email=ann@market.test', ...command], {
      cwd: folder,
      env,
      encoding: 'utf8',
    }).trim();
  git('init', '--quiet');
  for (const message of ['One', 'Two']) git('commit', '--allow-empty', '--message', message);
  expect(buildStamp({}, folder)).toEqual(stamp(git('rev-parse', 'HEAD'), '2'));
  expect(buildStamp({ ...stamp('f61', '42'), EXPO_PUBLIC_VERSION: '9' }, folder)).toEqual(stamp('f61', '42'));
});

test('the bundler’s cache stays valid after a new commit, but not after a changed setting', () => {
  const builds: Settings[] = [
    { EXPO_PUBLIC_REVISION: 'f42', EXPO_PUBLIC_BUILD_CODE: '42' },
    { EXPO_PUBLIC_REVISION: 'f43', EXPO_PUBLIC_BUILD_CODE: '43' },
    { EXPO_PUBLIC_SITE_URL: 'https://a.test' },
  ];
  const [before, after, changed] = builds.map((build) => load('metro.config.js', build).cacheVersion);
  expect(after).toBe(before);
  expect(changed).not.toBe(before);
});
