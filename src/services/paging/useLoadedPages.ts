import { useEffect, useRef } from 'react';
import { inTurn } from '@/services/async/inTurn';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { defaultMergeResult } from './defaultMergeResult';
import { itemsBelow } from './itemsBelow';
import type { AsyncPaginationState } from './PaginationState';
import { useRecordState } from './useRecordState';

/** How long rows below the first page count as up to date, in ms. Users may return to a list every few seconds. */
const BELIEVED = 3 * 60_000;

export interface AsyncPaginationOptions<Item> {
  /** Merges a page into the loaded items. By default it goes below them, without those that are loaded already. */
  mergeResult?: (page: Item[], items: Item[]) => Item[];
  /** Called at the start of `refresh`. */
  onRefresh?: () => void;
  /** Leaves the items on the screen until the refreshed first page takes their place. */
  keepDataBeforeRefresh?: boolean;
  /** For a search: the kept items match the previous search, so they are removed when the refresh fails. */
  dropDataOnFailedRefresh?: boolean;
}

interface LoadedPage<Item, Key> {
  data: Item[];
  /** The key of the next page. Undefined on the last one. */
  next?: Key;
}
interface LoadedPagesOptions<Item, Key> extends AsyncPaginationOptions<Item> {
  first: Key;
  /** Pages that are loaded already. */
  initial?: LoadedPage<Item, Key>;
}

/** A list that loads page by page, by any kind of key. Calls the `load` function of the latest render. */
export const useLoadedPages = <Item extends { id: string }, Key>(
  load: (key: Key) => Promise<LoadedPage<Item, Key>>,
  options: LoadedPagesOptions<Item, Key>,
): AsyncPaginationState<Item> => {
  const { first, initial, mergeResult = defaultMergeResult, onRefresh, keepDataBeforeRefresh } = options;
  const [list, change] = useRecordState({
    data: initial?.data ?? [],
    next: initial ? initial.next : (first as Key | undefined),
    isInitializing: !initial,
    isLoadingMore: false,
    isRefreshing: false,
    isFirstLoad: !initial,
    error: undefined as unknown,
  });
  const generation = useRef(0);
  /** When all pages were last loaded again. */
  const checkedAt = useRef(Date.now());
  const reload = useRef<Promise<void>>(undefined);
  const furtherPage = useRef<Promise<void>>(undefined);

  const loadFirst = async (isRefresh: boolean) => {
    const started = ++generation.current;
    change({
      ...(!(isRefresh && keepDataBeforeRefresh) && { data: [] }),
      ...(isRefresh ? { isRefreshing: true } : { isInitializing: true }),
      isLoadingMore: false,
      error: undefined,
      next: first,
    });
    const idle = { isInitializing: false, isRefreshing: false, isFirstLoad: false };
    try {
      const { data, next } = await load(first);
      if (started !== generation.current) return change({ isFirstLoad: false });
      change({ ...idle, next, data: isRefresh ? data : mergeResult(data, list.current.data) });
    } catch (error) {
      if (started !== generation.current) return change({ isFirstLoad: false });
      change({ ...idle, error, ...(options.dropDataOnFailedRefresh && { data: [] }) });
    }
  };
  const restart = usePersistFn((isRefresh: boolean) => {
    reload.current = loadFirst(isRefresh);
    return reload.current;
  });

  const loadNext = async (next: Key) => {
    const started = generation.current;
    change({ error: undefined, isLoadingMore: true });
    try {
      const isKnown = ({ id }: Item) =>
        started === generation.current && list.current.data.some((item) => item.id === id);
      let page = await load(next);
      // After a catch-up, whole pages may contain only known items: skip those.
      while (page.next !== undefined && page.data.length && page.data.every(isKnown))
        page = await load(page.next);
      if (started !== generation.current) return;
      change({
        data: mergeResult(page.data, list.current.data),
        next: page.next,
        isLoadingMore: false,
      });
    } catch (error) {
      if (started === generation.current) change({ isLoadingMore: false, error });
    }
  };
  const loadMore = usePersistFn(async () => {
    const { data, isInitializing, isRefreshing, isLoadingMore, next } = list.current;
    if (isRefreshing) return reload.current; // the next page is known only after it
    if (isInitializing || isLoadingMore || next === undefined) return;
    if (next === first && data.length) return restart(true); // a refresh has failed, and left the old rows
    furtherPage.current = loadNext(next);
    return furtherPage.current;
  });

  /** Merges reloaded pages, from the first one on, into the current list. */
  const merge = (data: Item[], next: Key | undefined) => {
    const known = list.current.data;
    const below = next === undefined ? [] : itemsBelow(data, known);
    const merged = [...data, ...below];
    const ids = new Set(merged.map(({ id }) => id));
    // If items are missing, later ones have moved up to pages that count as loaded: continue right after the reloaded
    // pages.
    const isWhole = below.length > 0 && known.every(({ id }) => ids.has(id));
    change({ data: merged, error: undefined, ...(!isWhole && { next }) });
  };

  const reset = usePersistFn(() => restart(false));
  const refresh = usePersistFn(() => {
    onRefresh?.();
    return restart(true);
  });
  const catchUp = usePersistFn(
    async () => {
      await reload.current; // it may be older than the latest change
      const { data, next, isInitializing, isRefreshing } = list.current;
      if (isInitializing || isRefreshing) return reload.current;
      if (next === first) return restart(data.length > 0);
      const started = generation.current;
      try {
        const startedAt = Date.now();
        const isOutdated = startedAt - checkedAt.current > BELIEVED;
        let again: Item[] = [];
        let key: Key | undefined = first;
        do {
          const page = await load(key);
          again = mergeResult(page.data, again);
          // Pages that are loading belong below the current items, so wait for them.
          while (started === generation.current && list.current.isLoadingMore) await furtherPage.current;
          if (started !== generation.current) return;
          key = isOutdated && page.data.length && again.length < data.length ? page.next : undefined;
          // While more pages will be reloaded, merge only if old items remain below the reloaded ones. Otherwise, the
          // list would become shorter for a moment, and lose the scroll position.
          if (key === undefined || itemsBelow(again, list.current.data).length) merge(again, page.next);
        } while (key !== undefined);
        if (isOutdated) checkedAt.current = startedAt;
      } catch (error) {
        onErrorIgnore(error);
      }
    },
    { decorator: inTurn },
  );
  useEffect(() => {
    if (list.current.isInitializing) void restart(false);
  }, [list, restart]);

  const { next, ...state } = list.current;
  return { ...state, hasMore: next !== undefined, loadMore, reset, refresh, catchUp };
};
