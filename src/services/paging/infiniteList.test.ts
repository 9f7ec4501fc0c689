import { defer } from '@/services/async/defer';
import { createInfiniteList, type InfiniteListInputs } from './infiniteList';

const numbers = (from: number, count: number) => Array.from({ length: count }, (_, i) => from + i);
const listOf = (inputs: Partial<InfiniteListInputs<number, string[]>>) =>
  createInfiniteList<number, string[]>(() => ({ limit: 10, query: async () => [], ...inputs }));
const createServer = () => {
  const server = {
    isDown: false,
    query: async (offset: number) => {
      if (server.isDown) throw new Error('down');
      return numbers(offset, 10);
    },
  };
  return server;
};

test('pages are loaded in order until one is not full, and no item is shown twice', async () => {
  const asked: number[] = [];
  const total = 24;
  const { state$, start, fetchMore, refresh } = listOf({
    query: async (offset) => {
      asked.push(offset);
      // One item has moved down since the previous page was loaded.
      const from = Math.max(0, offset - 1);
      return numbers(from, Math.min(10, total - offset));
    },
    keyExtractor: (item) => item,
  });
  await start();
  await Promise.all([fetchMore(), fetchMore()]);
  await fetchMore();
  await fetchMore();
  expect(asked).toEqual([0, 10, 20]);
  expect(state$.value.data).toEqual(numbers(0, 23));
  expect(state$.value.hasMore).toBe(false);
  await refresh();
  expect(state$.value).toMatchObject({ data: numbers(0, 10), hasMore: true, isRefreshing: false });
});

test('a failed page leaves the list unchanged, and can be requested again', async () => {
  const server = createServer();
  const { state$, start, fetchMore, fetchSinceLastError } = listOf(server);
  await start();
  await fetchSinceLastError();
  server.isDown = true;
  await fetchMore();
  expect(state$.value).toMatchObject({ data: numbers(0, 10), error: new Error('down'), isLoading: false });
  server.isDown = false;
  await Promise.all([fetchSinceLastError(), fetchSinceLastError()]);
  expect(state$.value).toMatchObject({ data: numbers(0, 20), error: undefined });
});

test.each(['replace', 'fetchWithReset'] as const)(
  'after %s only the response to the latest request is shown',
  async (again) => {
    const answers = { old: defer<number[]>(), new: defer<number[]>() };
    const list = listOf({
      lazy: true,
      initialData: [7],
      query: (_, which) => (which === 'old' ? answers.old.promise : answers.new.promise),
    });
    await list.start();
    expect(list.state$.value).toMatchObject({ initialized: true, isLoading: false, data: [7] });
    const loads = [list.fetch('old'), list[again]('old'), list[again]('new')];
    expect(list.state$.value).toMatchObject({ isRefreshing: true, data: [] });
    answers.new.resolve([2]);
    await loads[2];
    answers.old.resolve([1]);
    await Promise.all(loads);
    expect(list.state$.value).toMatchObject({ data: [2], isRefreshing: false, isLoading: false });
  },
);

test('a catch-up for an older search word never replaces the results of a newer one', async () => {
  const late = defer<number[]>();
  const answers: Record<string, (number[] | Promise<number[]>)[]> = { mug: [[1], late.promise], vase: [[2]] };
  const list = listOf({ lazy: true, query: async (_, word = '') => answers[word]?.shift() ?? [] });
  await list.fetchWithReset('mug');
  const catchingUp = list.catchUp('mug');
  await list.fetchWithReset('vase');
  late.resolve([1, 3]);
  await catchingUp;
  expect(list.state$.value.data).toEqual([2]);
});

test('a catch-up after a failed refresh keeps all pages', async () => {
  const server = createServer();
  const { state$, start, fetchMore, refresh, catchUp } = listOf(server);
  await start();
  await fetchMore();
  server.isDown = true;
  await refresh();
  server.isDown = false;
  await catchUp();
  expect(state$.value).toMatchObject({ data: numbers(0, 20), error: undefined });
  await fetchMore();
  expect(state$.value.data).toEqual(numbers(0, 30));
});

test('a list whose first page has failed does not load the second one', async () => {
  const server = createServer();
  const { state$, start, fetchWithReset, fetchMore } = listOf(server);
  await start();
  server.isDown = true;
  await fetchWithReset();
  server.isDown = false;
  await fetchMore();
  expect(state$.value).toMatchObject({ data: [], error: new Error('down') });
});
