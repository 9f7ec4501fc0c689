import AsyncStorage from '@react-native-async-storage/async-storage';
import { clearAsyncStorageExceptDebugFlags } from '@/services/debugFlags/clearAsyncStorageExceptDebugFlags';
import { openTries } from './openTries';

const HOUR = 3_600_000;
const mug = 'ann/mug';
const place = 'live.kestrix.openTry/ann/mug';

afterEach(async () => {
  jest.restoreAllMocks();
  await openTries.forget(mug);
});

test('a try without an answer outlasts a sign-out, for a day, and is of its own user', async () => {
  await openTries.keep(mug, '17');
  await clearAsyncStorageExceptDebugFlags();
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now + 23 * HOUR);
  expect(await openTries.find(mug)).toMatchObject({ trace: '17' });
  expect([await openTries.hasAny('ann'), await openTries.hasAny('an')]).toEqual([true, false]);

  clock.mockReturnValue(now + 25 * HOUR);
  expect([await openTries.find(mug), await openTries.hasAny('ann')]).toEqual([undefined, false]);
  await openTries.keep('bob/mug', '18');
  expect(await AsyncStorage.getItem(place)).toBeNull();
});

test('of two windows that wait for the same answer, one calls it its own, and the try ends when it was seen', async () => {
  await openTries.keep(mug, '17');
  expect(await openTries.hearAnswer(mug, '17')).toBe(true);
  expect(await openTries.hearAnswer(mug, '17')).toBe(false);
  expect([await openTries.find(mug), await openTries.hasAny('ann')]).toMatchObject([{ trace: '17' }, true]);

  // A page about an older attempt doesn't mark this one as seen.
  await openTries.see(mug, '16');
  expect(await openTries.hasAny('ann')).toBe(true);
  await openTries.see(mug, '17');
  expect([await openTries.find(mug), await openTries.hasAny('ann')]).toEqual([undefined, false]);
  expect(await openTries.hearAnswer(mug, '17')).toBe(false);
  expect(await openTries.hasAny('ann')).toBe(false);
});

test('after a sign-out the device tells nobody what was bought and seen, or long ago', async () => {
  const now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(now - 25 * HOUR);
  await openTries.keep('ann/old', '15');
  clock.mockReturnValue(now);
  for (const key of [mug, 'ann/bowl']) await openTries.hearAnswer(key, '17');
  await openTries.see('ann/bowl', '17');
  await clearAsyncStorageExceptDebugFlags();
  expect(await AsyncStorage.getAllKeys()).toEqual([place]);
});

test.each(['{', 'null', '[]', '{"at":"now"}'])('%s on the device counts as no try', async (rubbish) => {
  await AsyncStorage.setItem(place, rubbish);
  expect(await openTries.find(mug)).toBeUndefined();
  await openTries.keep(mug, '17');
  expect(await openTries.find(mug)).toMatchObject({ trace: '17' });
});

test('where the device keeps nothing, the page does', async () => {
  for (const method of ['getItem', 'setItem', 'removeItem', 'getAllKeys'] as const)
    jest.spyOn(AsyncStorage, method).mockRejectedValue(new Error('The disk is full'));
  expect(await openTries.find(mug)).toBeUndefined();
  await openTries.keep(mug, '17');
  expect([await openTries.find(mug), await openTries.hasAny('ann')]).toMatchObject([{ trace: '17' }, true]);
  await openTries.forget(mug);
  expect(await openTries.hasAny('ann')).toBe(false);
});
