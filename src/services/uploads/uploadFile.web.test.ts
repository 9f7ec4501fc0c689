import { type Cloud, provideCloud } from '@/services/cloud';
import { uploadFile } from './uploadFile';

jest.mock('expo-crypto', () => ({ randomUUID: () => 'uuid' }));

test("a browser's recording is uploaded with a file extension and a content type without codecs", async () => {
  const put = jest.fn(async () => ({ downloadUrl: 'https://files/1' }));
  const ref = jest.fn(() => ({ put }));
  provideCloud({ auth: { currentUser: { uid: 'ada' } }, storage: { ref } } as unknown as Cloud);
  const recording = new Blob([], { type: 'video/webm;codecs=vp8,opus' });
  globalThis.fetch = async () => ({ blob: async () => recording }) as Response;

  await uploadFile({ uri: 'blob:http://127.0.0.1:8081/3f', type: 'video' });
  expect(ref).toHaveBeenCalledWith('users/ada/uuid.webm');
  expect(put).toHaveBeenCalledWith(recording, expect.objectContaining({ contentType: 'video/webm' }));
});
