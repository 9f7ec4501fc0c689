import { renderHook } from '@testing-library/react-native';
import { showAlert } from '@/services/errors/showAlert';
import { putFile } from '@/services/uploads/putFile';
import { useUploadRovantaPostImage } from './useUploadRovantaPostImage';

jest.mock('@/services/session/useAuthToken', () => ({ useAuthToken: () => ['id-token'] }));
jest.mock('@/services/session/useCurrentUserId', () => ({ useCurrentUserId: () => 'mia' }));
jest.mock('@/services/media/MediaService', () => ({}));
jest.mock('@/services/uploads/putFile');
jest.mock('@/services/errors/showAlert');

const PHOTO = 'file:///photos/IMG_1.jpg';
const image = { cdnUrl: 'https://cdn.test', metaIdentifier: 'm1', metaData: { imageURL: '/m1.jpg' } };

const upload = ({ isStored = true, updateStatus = 200 }) => {
  const sent: object[] = [];
  jest.mocked(putFile).mockResolvedValue(isStored);
  globalThis.fetch = (async (url: string, { headers, body }: RequestInit = {}) => {
    if (url === PHOTO) return { ok: true, blob: async () => ({ type: 'image/jpeg', size: 5 }) };
    sent.push({ url, headers, ...JSON.parse(String(body)) });
    return url.endsWith('/upload')
      ? Response.json({ uploadFileUrl: 'https://put.test', image })
      : Response.json({}, { status: updateStatus });
  }) as never;
  return { sent, done: renderHook(useUploadRovantaPostImage).result.current(PHOTO) };
};

test('a picture is announced, sent and confirmed, and counts also when only the confirmation fails', async () => {
  const { sent, done } = upload({ updateStatus: 500 });
  expect(await done).toBe('https://cdn.test/m1.jpg');
  const headers = { Authorization: 'id-token' };
  expect(sent).toMatchObject([
    {
      headers,
      fileName: 'IMG_1.jpg.jpeg',
      fileMeta: { fileCategory: 'generic' },
      metaData: { title: 'IMG_1.jpg', size: 5 },
    },
    {
      headers,
      id: 'mia',
      metaIdentifier: 'm1',
      metaData: { id: 'm1', imageURL: '/m1.jpg', status: 'uploaded' },
    },
  ]);
  expect(showAlert).toHaveBeenCalledTimes(1);
});

test('a file that was not stored is never confirmed', async () => {
  const { sent, done } = upload({ isStored: false });
  await expect(done).rejects.toThrow('Error upload video file');
  expect(sent).toHaveLength(1);
});
