import { sendOnce } from './sendOnce';

test('where looking is forbidden, a first try goes out, and after a lost answer a warning comes before the next', async () => {
  const forbidden = Object.assign(new Error('No access'), { code: 'firestore/permission-denied' });
  const send = jest.fn(async () => true);
  const press = () => sendOnce('tip', { look: () => Promise.reject(forbidden), find: () => undefined, send });
  await press();
  send.mockRejectedValueOnce(new Error('offline'));
  await expect(press()).rejects.toThrow('offline');
  await expect(press()).rejects.toThrow('may have gone through');
  expect(send).toHaveBeenCalledTimes(2);
  await expect(press()).resolves.toEqual({ made: true, isFromEarlierTry: false });
});
