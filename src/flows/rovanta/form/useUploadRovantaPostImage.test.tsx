import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { renderHook } from '@testing-library/react-native';
import { provideCloud } from '@/services/cloud';
import { showAlert } from '@/services/errors/showAlert';
import { putFile } from '@/services/uploads/putFile';
import { useUploadRovantaPostImage } from './useUploadRovantaPostImage';

jest.mock('@/services/session/useCurrentUserId', () => ({ useCurrentUserId: () => 'mia' }));
jest.mock('@/services/media/MediaService', () => ({}));
jest.mock('@/services/uploads/putFile');
jest.mock('@/services/errors/showAlert');

const { accounts, ...stores } = createHub();
const { auth } = provideCloud(openClient({ accounts, ...stores }));
accounts.put({ uid: 'mia' });
beforeAll(() => auth.signInWithCustomToken(accounts.customToken('mia')));

const PHOTO = 'file:///photos/IMG_1.jpg';
const image = { cdnUrl: 'https://cdn.test', metaIdentifier: 'm1', metaData: { imageURL: '/m1.jpg' } };

const HOURS = 2 * 60 * 60 * 1000;
const sent: object[] = [];
beforeEach(() => {
  sent.length = 0;
});
afterEach(() => jest.restoreAllMocks());

const upload = async ({ isStored = true, updateStatus = 200 }) => {
  jest.mocked(putFile).mockImplementation(async () => {
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + HOURS);
    return isStored;
  });
  globalThis.fetch = (async (url: string, { headers, body }: RequestInit = {}) => {
    if (url === PHOTO) return { ok: true, blob: async () => ({ type: 'image/jpeg', size: 5 }) };
    const by = accounts.verify(new Headers(headers).get('authorization') ?? '')?.uid;
    sent.push({ by, ...JSON.parse(String(body)) });
    return url.endsWith('/upload')
      ? Response.json({ uploadFileUrl: 'https://put.test', image })
      : Response.json({}, { status: updateStatus });
  }) as never;
  return renderHook(useUploadRovantaPostImage).result.current(PHOTO);
};

test('an upload that takes hours is still confirmed, and the picture is used even if the confirmation fails', async () => {
  expect(await upload({ updateStatus: 500 })).toBe('https://cdn.test/m1.jpg');
  expect(sent).toMatchObject([
    {
      by: 'mia',
      fileName: 'IMG_1.jpg.jpeg',
      fileMeta: { fileCategory: 'generic' },
      metaData: { title: 'IMG_1.jpg', size: 5 },
    },
    {
      by: 'mia',
      id: 'mia',
      metaIdentifier: 'm1',
      metaData: { id: 'm1', imageURL: '/m1.jpg', status: 'uploaded' },
    },
  ]);
  expect(showAlert).toHaveBeenCalledTimes(1);
});

test('an upload that failed is not confirmed', async () => {
  await expect(upload({ isStored: false })).rejects.toThrow('Error upload video file');
  expect(sent).toHaveLength(1);
});
