import { BehaviorSubject } from 'rxjs';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';

export interface InfiniteListInputs<Item, Params extends unknown[]> {
  /** The size of a page; a full one means that there may be more. */
  limit: number;
  /** Loads the items from an offset on. Gets only the current call's parameters: earlier ones aren't kept. */
  query: (offset: number, ...params: Params) => Promise<Item[]>;
  /** Doesn't load the first page automatically. */
  lazy?: boolean;
  initialData?: Item[];
  initialParams?: Params;
  /** If set, new pages leave out the items that the list already has. */
  keyExtractor?: (item: Item) => unknown;
}

interface InfiniteListState<Item> {
  initialized: boolean;
  data: Item[];
  isLoading: boolean;
  isRefreshing: boolean;
  error: unknown;
  /** The offset of the page that was loaded last. */
  offset: number;
  /** The offset of the last load, if it failed. */
  failedOffset?: number;
  hasMore: boolean;
}

/** A list that grows page by page. Its loads never reject: a failure is part of the state. */
export const createInfiniteList = <Item, Params extends unknown[]>(
  inputs: () => InfiniteListInputs<Item, Params>,
) => {
  const state$ = new BehaviorSubject<InfiniteListState<Item>>({
    initialized: false,
    data: inputs().initialData ?? [],
    isLoading: false,
    isRefreshing: false,
    error: undefined,
    offset: 0,
    hasMore: true,
  });
  const change = (changes: Partial<InfiniteListState<Item>>) => state$.next({ ...state$.value, ...changes });
  const nextOffset = () => state$.value.offset + inputs().limit;
  let restarts = 0;

  /** Appends a page, without the items that the list has already. */
  const join = (items: Item[], page: Item[]) => {
    const { keyExtractor } = inputs();
    const held = new Set(keyExtractor && items.map(keyExtractor));
    return [...items, ...page.filter((item) => !keyExtractor || !held.has(keyExtractor(item)))];
  };

  const load = async (offset: number, base: Item[], params: Params, isAppending = false) => {
    const { limit, query } = inputs();
    const startedIn = restarts;
    change({ isLoading: true, error: undefined, failedOffset: undefined, data: base });
    const finish = (changes: Partial<InfiniteListState<Item>>) => {
      // Ignore the result if the list was restarted meanwhile.
      if (startedIn === restarts) change({ isLoading: false, isRefreshing: false, ...changes });
    };
    try {
      const page = await query(offset, ...params);
      const data = isAppending ? join(state$.value.data, page) : page;
      finish({ data, offset, hasMore: page.length === limit });
    } catch (error) {
      finish({ error, failedOffset: offset });
    }
  };

  const restart = async (...params: Params) => {
    restarts++;
    change({ isRefreshing: true, offset: 0 });
    await load(0, [], params);
  };
  return {
    state$,
    async start() {
      if (state$.value.initialized) return;
      change({ initialized: true });
      const { lazy, initialParams = [] as unknown[] as Params } = inputs();
      if (!lazy) await load(0, state$.value.data, initialParams);
    },
    /** Empties the list immediately, and loads it again. If several calls overlap, only the last one counts. */
    fetchWithReset: restart,
    replace: restart,
    async fetch(...params: Params) {
      if (!state$.value.isLoading) await load(0, state$.value.data, params);
    },
    async refresh(...params: Params) {
      if (state$.value.isLoading) return;
      change({ isRefreshing: true });
      await load(0, state$.value.data, params);
    },
    async fetchMore(...params: Params) {
      const { hasMore, isLoading, data } = state$.value;
      // Lists also call this while they are empty, even after the first page has failed: the second page must not load
      // then.
      if (data.length && hasMore && !isLoading) await load(nextOffset(), data, params, true);
    },
    /** Reloads all pages, including one that has failed. The old rows stay until all responses have arrived. */
    async catchUp(...params: Params) {
      const { isLoading, data, offset, failedOffset = 0 } = state$.value;
      if (isLoading) return;
      const { limit, query } = inputs();
      const startedIn = restarts;
      // If a refresh has failed, `failedOffset` is 0, but the rows of the further pages are still there.
      const last = Math.max(offset, failedOffset);
      const offsets = Array.from({ length: last / limit + 1 }, (_, page) => page * limit);
      try {
        const pages = await Promise.all(offsets.map((from) => query(from, ...params)));
        if (startedIn !== restarts) return;
        const loadedMeanwhile = state$.value.data.slice(data.length);
        change({
          data: [...pages, loadedMeanwhile].reduce<Item[]>((rows, page) => join(rows, page), []),
          ...(!loadedMeanwhile.length && {
            offset: last,
            hasMore: pages.at(-1)?.length === limit,
            error: undefined,
            failedOffset: undefined,
          }),
        });
      } catch (error) {
        onErrorIgnore(error);
      }
    },
    async fetchSinceLastError(...params: Params) {
      const { failedOffset, data } = state$.value;
      if (failedOffset !== undefined) await load(failedOffset, data, params, true);
    },
  };
};
