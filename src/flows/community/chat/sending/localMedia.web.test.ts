import { uploadFile } from '@/services/uploads/uploadFile';
import { shrinkPicture } from './localMedia';

test('a chosen picture is kept as a data URL, and a file that is no longer available must be chosen again', async () => {
  const file = new Blob(['A'], { type: 'image/png' });
  globalThis.fetch = async () => ({ blob: async () => file }) as Response;
  const picture = { localFileUri: 'blob:http://localhost/3f', width: 4, height: 3 };
  expect(await shrinkPicture(picture)).toEqual({ ...picture, localFileUri: 'data:image/png;base64,QQ==' });

  globalThis.fetch = () => Promise.reject(new TypeError('Failed to fetch'));
  await expect(uploadFile({ uri: picture.localFileUri, type: 'video' })).rejects.toThrow('choose it again');
});
