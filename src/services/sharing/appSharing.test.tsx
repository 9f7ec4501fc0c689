import type { TurboModuleRegistry } from 'react-native';

/** On iOS the package reports even a success like this. */
const mockShareSingle = jest.fn(async (_options: object) => ({ success: false }));
jest.mock('react-native-share', () => ({
  __esModule: true,
  Social: jest.requireActual('react-native-share/src/types').Social,
  default: { shareSingle: mockShareSingle, isPackageInstalled: async () => ({ isInstalled: false }) },
}));
jest.mock('./videoOnDevice', () => ({ videoOnDevice: async () => 'file:///cache/film.mp4' }));

const inBuild = (nativeSide: object | null) => {
  jest.resetModules();
  const registry: typeof TurboModuleRegistry = require('react-native').TurboModuleRegistry;
  jest.spyOn(registry, 'get').mockReturnValueOnce(nativeSide);
  return (require('./appSharing') as typeof import('./appSharing')).appSharing;
};

test('posts are shared as files that the other app can read, if the build has the native share module', async () => {
  expect(inBuild(null)).toBeNull();

  const appSharing = inBuild({});
  expect(await appSharing?.isPackageInstalled('com.instagram.android')).toBe(false);
  await appSharing?.post('facebook', { url: 'data:image/png;base64,AA', type: 'image/*' });
  const story = { backgroundVideo: 'https://films.test/a.mp4', appId: '7' };
  expect(await appSharing?.post('instagramStories', story)).toEqual({ success: true });
  expect(mockShareSingle.mock.calls.flat()).toMatchObject([
    { social: 'facebook', url: 'data:image/png;base64,AA', type: 'image/png', useInternalStorage: true },
    { social: 'instagramstories', backgroundVideo: 'file:///cache/film.mp4', appId: '7' },
  ]);
});
