import AsyncStorage from '@react-native-async-storage/async-storage';
import { clearAsyncStorageExceptDebugFlags } from '@/services/debugFlags/clearAsyncStorageExceptDebugFlags';
import { unconfirmedRequests } from './unconfirmedRequests';

const HOUR = 3_600_000;
const mug = 'ann/mug';
const place = 'live.kestrix.openTry/ann/mug';

afterEach(async () => {
  jest.restoreAllMocks();
  await unconfirmedRequests.forget(mug);
});

test('a request without an answer outlasts a sign-out, for a day, and is of its own user', async () => {
  await unconfirmedRequests.keep(mug, '17');
  await clearAsyncStorageExceptDebugFlags();
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now + 23 * HOUR);
  expect(await unconfirmedRequests.find(mug)).toMatchObject({ trace: '17' });
  expect([await unconfirmedRequests.hasAny('ann'), await unconfirmedRequests.hasAny('an')]).toEqual([
    true,
    false,
  ]);

  clock.mockReturnValue(now + 25 * HOUR);
  expect([await unconfirmedRequests.find(mug), await unconfirmedRequests.hasAny('ann')]).toEqual([
    undefined,
    false,
  ]);
  await unconfirmedRequests.keep('bob/mug', '18');
  expect(await AsyncStorage.getItem(place)).toBeNull();
});

test('of two windows that wait for the same answer, one calls it its own, and the request ends when it was seen', async () => {
  await unconfirmedRequests.keep(mug, '17');
  expect(await unconfirmedRequests.hearAnswer(mug, '17')).toBe(true);
  expect(await unconfirmedRequests.hearAnswer(mug, '17')).toBe(false);
  expect([await unconfirmedRequests.find(mug), await unconfirmedRequests.hasAny('ann')]).toMatchObject([
    { trace: '17' },
    true,
  ]);

  // A page about an older attempt doesn't mark this one as seen.
  await unconfirmedRequests.see(mug, '16');
  expect(await unconfirmedRequests.hasAny('ann')).toBe(true);
  await unconfirmedRequests.see(mug, '17');
  expect([await unconfirmedRequests.find(mug), await unconfirmedRequests.hasAny('ann')]).toEqual([
    undefined,
    false,
  ]);
  expect(await unconfirmedRequests.hearAnswer(mug, '17')).toBe(false);
  expect(await unconfirmedRequests.hasAny('ann')).toBe(false);
});

test('after a sign-out the device tells nobody what was bought and seen, or long ago', async () => {
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now - 25 * HOUR);
  await unconfirmedRequests.keep('ann/old', '15');
  clock.mockReturnValue(now);
  for (const key of [mug, 'ann/bowl']) await unconfirmedRequests.hearAnswer(key, '17');
  await unconfirmedRequests.see('ann/bowl', '17');
  await clearAsyncStorageExceptDebugFlags();
  expect(await AsyncStorage.getAllKeys()).toEqual([place]);
});

test.each(['{', 'null', '[]', '{"at":"now"}'])('%s on the device counts as no request', async (rubbish) => {
  await AsyncStorage.setItem(place, rubbish);
  expect(await unconfirmedRequests.find(mug)).toBeUndefined();
  await unconfirmedRequests.keep(mug, '17');
  expect(await unconfirmedRequests.find(mug)).toMatchObject({ trace: '17' });
});

test('where the device keeps nothing, the page does', async () => {
  for (const method of ['getItem', 'setItem', 'removeItem', 'getAllKeys'] as const)
    jest.spyOn(AsyncStorage, method).mockRejectedValue(new Error('The disk is full'));
  expect(await unconfirmedRequests.find(mug)).toBeUndefined();
  await unconfirmedRequests.keep(mug, '17');
  expect([await unconfirmedRequests.find(mug), await unconfirmedRequests.hasAny('ann')]).toMatchObject([
    { trace: '17' },
    true,
  ]);
  await unconfirmedRequests.forget(mug);
  expect(await unconfirmedRequests.hasAny('ann')).toBe(false);
});
