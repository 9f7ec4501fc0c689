import { defer } from './defer';
import { memoize } from './memoize';
import { memorizeWhileInFlight } from './memorizeWhileInFlight';
import { objAll } from './objAll';
import { retry } from './retry';
import { some } from './some';
import { throttleLeading } from './throttleLeading';

const refused = async () => {
  throw new Error('refused');
};

test('a call joins a running one with the same arguments, but not a finished one', async () => {
  const answers = [defer<string>(), defer<string>(), defer<string>()];
  let calls = 0;
  const load = jest.fn((_id: string) => answers[calls++]?.promise ?? refused());
  const joined = memorizeWhileInFlight(load);
  const first = joined('a');
  expect(joined('a')).toBe(first);
  expect(joined('b')).not.toBe(first);
  answers[0]?.resolve('done');
  await first;
  joined('a');
  expect(load.mock.calls).toEqual([['a'], ['b'], ['a']]);
});

test('a failed call is not cached', async () => {
  let calls = 0;
  const load = memoize(async (_address: string) => (++calls === 1 ? refused() : calls));
  await expect(load('a')).rejects.toThrow('refused');
  expect([await load('a'), await load('a')]).toEqual([2, 2]);
});

test('retry waits between attempts, and rejects with the last error if all of them fail', async () => {
  const attempts: number[] = [];
  const waits: number[] = [];
  const failing = (attempt: number) => {
    attempts.push(attempt);
    return Promise.reject(new Error(`attempt ${attempt}`));
  };
  const result = retry(failing, 3, (attempt) => waits.push(attempt));
  await expect(result).rejects.toThrow('attempt 2');
  expect([attempts, waits]).toEqual([
    [0, 1, 2],
    [0, 1],
  ]);
  expect(
    await retry(
      async (attempt) => (attempt < 1 ? refused() : 'found'),
      2,
      () => 0,
    ),
  ).toBe('found');
});

test.each([
  [
    'true as soon as one value matches',
    () => [refused(), Promise.resolve(2), new Promise<number>(() => {})],
    true,
  ],
  ['false if no value matches', () => [refused(), Promise.resolve(1)], false],
  ['false for an empty list', () => [], false],
])('some() resolves to %s', async (_case, start, expected) => {
  expect(await some((value: number) => value === 2, start())).toBe(expected);
});

test('throttleLeading runs only the first of several calls within its time window', () => {
  jest.useFakeTimers();
  const press = throttleLeading(
    jest.fn((n: number) => n),
    1000,
  );
  const results = [1, 2, 3].map((n) => {
    const result = press(n);
    jest.advanceTimersByTime(750);
    return result;
  });
  jest.useRealTimers();
  expect(results).toEqual([1, undefined, 3]);
});

test('objAll resolves a record of promises to a record of results, and rejects if one of them does', async () => {
  expect(await objAll({ image: Promise.resolve('gift.png'), count: 2 })).toEqual({
    image: 'gift.png',
    count: 2,
  });
  await expect(objAll({ image: refused(), sound: Promise.resolve(1) })).rejects.toThrow('refused');
});
