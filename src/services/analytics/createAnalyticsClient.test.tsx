import AsyncStorage from '@react-native-async-storage/async-storage';
import { createAnalyticsClient } from './createAnalyticsClient';

jest.mock('expo-crypto', () => ({ randomUUID: jest.requireActual('node:crypto').randomUUID }));

const service = { endpoint: 'https://sink.test/batch', writeKey: 'key' };
const sink = jest.spyOn(globalThis, 'fetch');
const answer = (status: number) => sink.mockResolvedValueOnce(new Response(null, { status }));
const sent = () =>
  sink.mock.calls.map(([, request]) =>
    JSON.parse(String(request?.body)).batch.map(({ event, type }: Record<string, string>) => event ?? type),
  );
const minute = () => jest.advanceTimersByTimeAsync(60_000);

beforeEach(async () => {
  jest.useFakeTimers();
  sink.mockReset();
  await AsyncStorage.clear();
});
afterEach(() => jest.useRealTimers());

test('events are sent in a batch each minute, and sent again if the request failed', async () => {
  sink.mockRejectedValueOnce(new Error('offline'));
  const { track, identify } = createAnalyticsClient(service);
  track('a');
  identify('ann');
  await jest.advanceTimersByTimeAsync(0);
  track('b', { price: 1 });
  answer(503);
  await minute();
  answer(200);
  await minute();
  await minute();
  expect(sent()).toEqual([
    ['a', 'identify'],
    ['a', 'identify', 'b'],
    ['a', 'identify', 'b'],
  ]);
  expect(JSON.parse(String(sink.mock.lastCall?.[1]?.body)).batch[2]).toMatchObject({
    userId: 'ann',
    anonymousId: expect.any(String),
    properties: { price: 1 },
  });
});

test('events left unsent when the app closes are sent at the next start, and dropped if refused', async () => {
  const first = createAnalyticsClient(service);
  first.track('a');
  sink.mockRejectedValueOnce(new Error('offline'));
  first.leave();
  await jest.advanceTimersByTimeAsync(0);

  answer(400);
  createAnalyticsClient(service);
  await jest.advanceTimersByTimeAsync(0);
  expect(sent()).toEqual([['a'], ['a']]);
  expect(await AsyncStorage.getItem('com.kestrix.analytics.unsent')).toBe('[]');
});
