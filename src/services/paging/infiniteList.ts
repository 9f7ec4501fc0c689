import { BehaviorSubject } from 'rxjs';

export interface InfiniteListInputs<Item, Params extends unknown[]> {
  /** The size of a page; a full one means that there may be more. */
  limit: number;
  /** The items from an offset on. It gets the parameters of the very call that asks: they are not remembered. */
  query: (offset: number, ...params: Params) => Promise<Item[]>;
  /** Loads nothing before it is asked to. */
  lazy?: boolean;
  initialData?: Item[];
  initialParams?: Params;
  /** Keeps an item out that a page before held already. */
  keyExtractor?: (item: Item) => unknown;
}

interface InfiniteListState<Item> {
  initialized: boolean;
  data: Item[];
  isLoading: boolean;
  isRefreshing: boolean;
  error: unknown;
  /** Where the last answer began. */
  offset: number;
  /** Where the last load failed. */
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

  const load = async (offset: number, base: Item[], params: Params, isAppending = false) => {
    const { limit, query, keyExtractor } = inputs();
    const startedIn = restarts;
    change({ isLoading: true, error: undefined, failedOffset: undefined, data: base });
    const finish = (changes: Partial<InfiniteListState<Item>>) => {
      // The list has begun anew meanwhile: this belongs to the one before.
      if (startedIn === restarts) change({ isLoading: false, isRefreshing: false, ...changes });
    };
    try {
      const page = await query(offset, ...params);
      const held = new Set(keyExtractor && base.map(keyExtractor));
      const added = page.filter((item) => !keyExtractor || !held.has(keyExtractor(item)));
      finish({ data: isAppending ? [...base, ...added] : page, offset, hasMore: page.length === limit });
    } catch (error) {
      finish({ error, failedOffset: offset });
    }
  };

  const restart = async (...params: Params) => {
    restarts++;
    change({ isRefreshing: true });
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
    /** Empties the list at once. Of several calls the last one counts, whichever answer comes first. */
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
      if (hasMore && !isLoading) await load(nextOffset(), data, params, true);
    },
    async fetchSinceLastError(...params: Params) {
      const { failedOffset, data } = state$.value;
      if (failedOffset !== undefined) await load(failedOffset, data, params, true);
    },
  };
};
