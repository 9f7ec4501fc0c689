import type { UploadProgress } from '@/services/cloud/cloud';
import { createFirebaseFiles } from '@/services/cloud/firebase/firebaseFiles';
import { createUploadTask } from '@/services/cloud/uploadTask';
import { putFile } from './putFile';

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
});
const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);

/** Reports a little progress for a while, then only repeats the last value. */
const dieSlowly = async (say: (sent: number) => void, end: jest.Mock) => {
  for (const sent of [1, 2, 3, 4]) {
    await seconds(100);
    say(sent);
  }
  await seconds(100);
  say(4);
  expect(end).not.toHaveBeenCalled();
  await seconds(20);
};

test('an upload to the cloud is cancelled after two minutes without progress', async () => {
  let report = (_progress: UploadProgress) => {};
  const cancel = jest.fn();
  const upload = createUploadTask((tell) => {
    report = tell;
    return { done: new Promise(() => {}), cancel };
  });
  const outcome = upload.catch((failure) => failure.message);
  await dieSlowly((bytesTransferred) => report({ bytesTransferred, totalBytes: 9 }), cancel);
  expect(cancel).toHaveBeenCalledTimes(1);
  expect(await outcome).toBe('The upload broke off.');
});

test('a video upload is not cancelled if Android reports its progress only every five minutes', async () => {
  let count = (_progress: UploadProgress) => {};
  let finish = () => {};
  const cancel = jest.fn();
  const upload = Object.assign(new Promise<void>((resolve) => (finish = resolve)), {
    on: (_event: string, listener: typeof count) => (count = listener),
    cancel,
  });
  const sdk = { ref: () => ({}), getDownloadURL: async () => 'film.mp4' };
  const files = createFirebaseFiles(
    sdk as never,
    () => ({}) as never,
    () => upload as never,
  );
  const film = files.ref('users/mia/film.mp4').putFile('file:///film.mp4');
  for (const bytesTransferred of [32, 64]) {
    await seconds(5 * 60);
    count({ bytesTransferred, totalBytes: 64 });
  }
  finish();
  expect(await film).toEqual({ downloadUrl: 'film.mp4' });
  expect(cancel).not.toHaveBeenCalled();
});

test('a clip upload is aborted after two minutes without progress, and does not count as stored', async () => {
  const upload = new EventTarget();
  const abort = jest.fn();
  globalThis.XMLHttpRequest = class {
    status = 0;
    upload = upload;
    onloadend = () => {};
    open() {}
    setRequestHeader() {}
    send() {}
    abort() {
      abort();
      this.onloadend();
    }
  } as never;
  const file = { preSignedUrl: '', localFileUri: '', contentType: 'video/mp4', filename: 'a.mp4' };
  const isStored = putFile(file);
  await dieSlowly((loaded) => upload.dispatchEvent(Object.assign(new Event('progress'), { loaded })), abort);
  expect(await isStored).toBe(false);
});
