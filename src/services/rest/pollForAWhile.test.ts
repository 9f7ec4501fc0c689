import { pollForAWhile } from './pollForAWhile';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a late result is found, even if the first request failed', async () => {
  const ask = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValueOnce(undefined);
  const answer = pollForAWhile(ask.mockResolvedValue('order'));
  await jest.advanceTimersByTimeAsync(3000);
  await expect(answer).resolves.toBe('order');
});

test.each([
  ['fails', () => Promise.reject(new Error('offline'))],
  ['finds nothing', async () => undefined],
  ['hangs', () => new Promise(() => {})],
])('repeated requests end within ten seconds if each one %s', async (_, respond) => {
  const ask = jest.fn(respond);
  const answer = pollForAWhile(ask);
  await jest.advanceTimersByTimeAsync(10_000);
  await expect(answer).resolves.toBeUndefined();
  const asked = ask.mock.calls.length;
  await jest.advanceTimersByTimeAsync(10_000);
  expect(ask).toHaveBeenCalledTimes(asked);
});
