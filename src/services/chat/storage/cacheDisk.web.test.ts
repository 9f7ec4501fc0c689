import { cacheDisk } from './cacheDisk';

const respond = (result: unknown) => {
  const request = { result, onsuccess: () => {} };
  queueMicrotask(() => request.onsuccess());
  return request;
};

test('a file can be read although the browser’s storage has failed once', async () => {
  const files = { get: () => respond('["unsent"]') };
  const database = { close: () => {}, transaction: () => ({ objectStore: () => files }) };
  const open = jest
    .fn(() => respond(database))
    .mockImplementationOnce(() => {
      throw new Error('The storage failed.');
    });
  Object.assign(globalThis, { indexedDB: { open } });
  expect(await cacheDisk.read('pending-messages.json')).toBe('["unsent"]');
});
