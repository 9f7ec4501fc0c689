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

test('calls with the same arguments join the one that runs, and only that one', async () => {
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

test('a failed answer is not kept', async () => {
  let calls = 0;
  const load = memoize(async (_address: string) => (++calls === 1 ? refused() : calls));
  await expect(load('a')).rejects.toThrow('refused');
  expect([await load('a'), await load('a')]).toEqual([2, 2]);
});

test('retry waits between its attempts and gives up with the last failure', async () => {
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
  ['one fits', () => [refused(), Promise.resolve(2), new Promise<number>(() => {})], true],
  ['none fits', () => [refused(), Promise.resolve(1)], false],
  ['nothing to wait for', () => [], false],
])('some: %s', async (_case, start, expected) => {
  expect(await some((value: number) => value === 2, start())).toBe(expected);
});

test('of many presses within the window only the first runs', () => {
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

test('a record of promises becomes a record of results', async () => {
  expect(await objAll({ image: Promise.resolve('gift.png'), count: 2 })).toEqual({
    image: 'gift.png',
    count: 2,
  });
  await expect(objAll({ image: refused(), sound: Promise.resolve(1) })).rejects.toThrow('refused');
});
