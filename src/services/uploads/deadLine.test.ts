import type { UploadProgress } from '@/services/cloud/cloud';
import { createUploadTask } from '@/services/cloud/uploadTask';
import { putFile } from './putFile';

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
});
const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);

/** Sends a byte now and then, and in the end only says so again. */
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

test('a file for the cloud breaks off where nothing has moved for two minutes', async () => {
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

test('a clip whose file stands still for two minutes is not stored', async () => {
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
