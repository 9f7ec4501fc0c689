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

test('a request without a response is remembered for a day, even after a sign-out, and only for its user', async () => {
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

test('only one of two windows records a response as new, and the request ends when the user has seen it', async () => {
  await unconfirmedRequests.keep(mug, '17');
  expect(await unconfirmedRequests.recordResponse(mug, '17')).toBe(true);
  expect(await unconfirmedRequests.recordResponse(mug, '17')).toBe(false);
  expect([await unconfirmedRequests.find(mug), await unconfirmedRequests.hasAny('ann')]).toMatchObject([
    { trace: '17' },
    true,
  ]);

  // Seeing the result of an older attempt doesn't mark the current one as seen.
  await unconfirmedRequests.see(mug, '16');
  expect(await unconfirmedRequests.hasAny('ann')).toBe(true);
  await unconfirmedRequests.see(mug, '17');
  expect([await unconfirmedRequests.find(mug), await unconfirmedRequests.hasAny('ann')]).toEqual([
    undefined,
    false,
  ]);
  expect(await unconfirmedRequests.recordResponse(mug, '17')).toBe(false);
  expect(await unconfirmedRequests.hasAny('ann')).toBe(false);
});

test('a sign-out deletes requests whose result the user has seen, and those older than a day', async () => {
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now - 25 * HOUR);
  await unconfirmedRequests.keep('ann/old', '15');
  clock.mockReturnValue(now);
  for (const key of [mug, 'ann/bowl']) await unconfirmedRequests.recordResponse(key, '17');
  await unconfirmedRequests.see('ann/bowl', '17');
  await clearAsyncStorageExceptDebugFlags();
  expect(await AsyncStorage.getAllKeys()).toEqual([place]);
});

test.each(['{', 'null', '[]', '{"at":"now"}'])(
  'the invalid stored value %s counts as no request',
  async (rubbish) => {
    await AsyncStorage.setItem(place, rubbish);
    expect(await unconfirmedRequests.find(mug)).toBeUndefined();
    await unconfirmedRequests.keep(mug, '17');
    expect(await unconfirmedRequests.find(mug)).toMatchObject({ trace: '17' });
  },
);

test('requests are kept in memory if the device’s storage fails', async () => {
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
