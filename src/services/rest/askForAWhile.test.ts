import { askForAWhile } from './askForAWhile';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('an answer that comes late is found, also when the line was down at first', async () => {
  const ask = jest.fn().mockRejectedValueOnce(new Error('offline')).mockResolvedValueOnce(undefined);
  const answer = askForAWhile(ask.mockResolvedValue('order'));
  await jest.advanceTimersByTimeAsync(3000);
  await expect(answer).resolves.toBe('order');
});

test.each([
  ['fails', () => Promise.reject(new Error('offline'))],
  ['finds nothing', async () => undefined],
  ['hangs', () => new Promise(() => {})],
])('it ends within seconds when the asking %s', async (_, respond) => {
  const ask = jest.fn(respond);
  const answer = askForAWhile(ask);
  await jest.advanceTimersByTimeAsync(10_000);
  await expect(answer).resolves.toBeUndefined();
  const asked = ask.mock.calls.length;
  await jest.advanceTimersByTimeAsync(10_000);
  expect(ask).toHaveBeenCalledTimes(asked);
});
