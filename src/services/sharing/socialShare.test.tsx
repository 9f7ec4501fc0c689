import * as Clipboard from 'expo-clipboard';
import { Alert, Linking, Platform, Share } from 'react-native';
import type { AppPost } from './appSharing';
import {
  shareImageToFacebook,
  shareImageToInstagram,
  shareTextToSMS,
  shareVideoToFacebook,
  shareVideoToInstagram,
} from './socialShare';

const mockPosted: [app: string, post: AppPost][] = [];
let mockInstalled = true;
jest.mock('./appSharing', () => ({
  appSharing: {
    isPackageInstalled: async () => mockInstalled,
    post: async (app: string, post: object) => {
      mockPosted.push([app, post as never]);
      return { success: true };
    },
  },
}));
jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));
jest.mock('expo-crypto', () => ({ randomUUID: () => 'one' }));
jest.mock('expo-file-system', () => ({
  Paths: { cache: 'file:///cache' },
  File: class {
    static downloadFileAsync = async (_url: string, file: { uri: string }) => file;
    uri: string;
    constructor(folder: string, name: string) {
      this.uri = `${folder}/${name}`;
    }
  },
}));

const link = { url: 'https://shop.test/live', title: 'Join me!' };
const film = 'https://films.test/next.mp4';
const told = jest
  .spyOn(Alert, 'alert')
  .mockImplementation((_title, _text, buttons) => buttons?.[0]?.onPress?.());
const sheet = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
const on = (system: 'ios' | 'android') => {
  jest.replaceProperty(Platform, 'OS', system);
  jest.spyOn(Linking, 'canOpenURL').mockImplementation(async () => mockInstalled);
  mockPosted.length = 0;
};

test('an installed app receives the picture or video, and on Android the link is copied to the clipboard', async () => {
  on('android');
  await shareVideoToInstagram({ ...link, videoUri: film });
  await shareVideoToInstagram({ ...link, videoUri: 'file:///own.mp4' });
  await shareImageToInstagram({ ...link, imageDataUri: 'data:image/png;base64,AA' });
  expect(mockPosted).toEqual([
    ['instagram', { url: 'file:///cache/kestrix_shareVideo_one.mp4', type: 'video/*' }],
    ['instagram', { url: 'file:///own.mp4', type: 'video/*' }],
    ['instagram', { url: 'data:image/png;base64,AA', type: 'image/*' }],
  ]);
  expect(Clipboard.setStringAsync).toHaveBeenLastCalledWith(link.url);
  expect(told.mock.lastCall?.slice(0, 2)).toEqual([
    'Copy link to Instagram',
    'The sharable link has been added to your clipboard.',
  ]);

  on('ios');
  jest.mocked(Clipboard.setStringAsync).mockClear();
  await shareVideoToInstagram({ ...link, videoUri: film });
  await shareVideoToFacebook({ ...link, videoUri: film });
  const story = { backgroundVideo: film, attributionURL: link.url };
  expect(mockPosted).toMatchObject([
    ['instagramStories', story],
    ['facebookStories', story],
  ]);
  // On iOS the link isn't copied, because the video itself is passed through the clipboard.
  expect(Clipboard.setStringAsync).not.toHaveBeenCalled();
});

test('the link goes to the system’s share sheet if the app is missing or can’t receive the post', async () => {
  on('ios');
  told.mockClear();
  await shareImageToFacebook({ ...link, imageDataUri: 'data:' });
  mockInstalled = false;
  await shareImageToInstagram({ ...link, imageDataUri: 'data:' });
  const shared = { url: link.url, message: link.title };
  expect(sheet.mock.calls.map(([content]) => content)).toEqual([shared, shared]);
  on('android');
  await shareVideoToFacebook({ ...link, videoUri: film });
  expect(sheet.mock.lastCall?.[0]).toEqual({ title: link.title, message: `${link.title} ${link.url}` });
  expect([mockPosted, told.mock.calls]).toEqual([[], []]);
});

test('a text message keeps its line breaks and special characters', async () => {
  on('ios');
  await shareTextToSMS('Hey & hi\n\nlink');
  on('android');
  await shareTextToSMS('Hey');
  expect(opened.mock.calls).toEqual([['sms:?&body=Hey%20%26%20hi%0A%0Alink'], ['sms:?body=Hey']]);
});
