import { useEffect, useRef } from 'react';
import { inTurn } from '@/services/async/inTurn';
import { memorizeWhileInFlight } from '@/services/async/memorizeWhileInFlight';
import { usePersistFn } from '@/services/async/usePersistFn';
import type { DocumentSnapshot } from '@/services/cloud';
import { makeDebug } from '@/services/debug';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { itemsBelow } from './itemsBelow';
import type { LiveQuery } from './LiveQuery';
import { readFullPage, readPage } from './readPage';
import { useRecordState } from './useRecordState';

const debug = makeDebug('paging');

const showFailure = (error: unknown) => {
  debug.error('%s', error);
  onErrorAlert(error);
};

/** Reads documents from the server, page by page. Another query or page size starts a new list. */
export const useDocumentPages = <Item extends { id: string }>(query: LiveQuery<Item>, pageSize: number) => {
  const [list, change] = useRecordState({
    items: [] as Item[],
    hasMore: true,
    isInitializing: true,
    isLoadingMore: false,
    isRefreshing: false,
    error: undefined as unknown,
    /** Counts the restarts: responses to requests from before the last one are ignored. */
    run: 0,
    /** The query that the items come from. Undefined until a first page has arrived. */
    source: undefined as LiveQuery<Item> | undefined,
  });
  const cursor = useRef<DocumentSnapshot<unknown>>(undefined);
  const firstPage = useRef<Promise<unknown>>(undefined);
  const isOver = (run: number) => run !== list.current.run;

  const begin = async (busy: { isInitializing: true } | { isRefreshing: true }) => {
    const run = list.current.run + 1;
    change({ ...busy, run, isLoadingMore: false, error: undefined });
    try {
      const { items, hasMore, last } = await readPage(query, pageSize);
      if (isOver(run)) return;
      cursor.current = last;
      change({ items, hasMore, source: query, isInitializing: false, isRefreshing: false });
    } catch (error) {
      if (isOver(run)) return;
      // The items of another query must not stay.
      const isOutdated = list.current.source !== query;
      if (isOutdated) cursor.current = undefined;
      change({ error, isInitializing: false, isRefreshing: false, ...(isOutdated && { items: [] }) });
      throw error;
    }
  };
  const beginAs = usePersistFn((busy: Parameters<typeof begin>[0]) => {
    const begun = begin(busy);
    firstPage.current = begun.catch(() => {});
    return begun;
  });
  const restart = usePersistFn(() => beginAs({ isInitializing: true }));
  const reset = usePersistFn(() => restart().catch(onErrorIgnore));
  const refresh = usePersistFn(() => beginAs({ isRefreshing: true }));

  const loadAfter = usePersistFn(
    async (run: number) => {
      if (!cursor.current) return;
      change({ isLoadingMore: true, error: undefined });
      try {
        const { items, hasMore, last } = await readFullPage(query, pageSize, cursor.current);
        if (isOver(run)) return;
        cursor.current = last;
        change({ items: [...list.current.items, ...items], hasMore, isLoadingMore: false });
      } catch (error) {
        if (isOver(run)) return;
        showFailure(error);
        change({ isLoadingMore: false, error });
      }
    },
    { decorator: memorizeWhileInFlight },
  );
  const loadMore = usePersistFn(async () => {
    const { isInitializing, isRefreshing, run } = list.current;
    await (isInitializing || isRefreshing ? firstPage.current : loadAfter(run));
  });

  const catchUp = usePersistFn(
    async () => {
      await firstPage.current; // it may be older than the latest change
      const { run, source, isInitializing, isRefreshing } = list.current;
      if (isInitializing || isRefreshing) return void (await firstPage.current);
      if (source !== query) return reset();
      try {
        const size = Math.max(pageSize, list.current.items.length);
        const { items, hasMore, last } = await readPage(query, size);
        // A page that is loading belongs below the current items, so wait for it.
        while (!isOver(run) && list.current.isLoadingMore) await loadAfter(run);
        if (isOver(run)) return;
        const below = hasMore ? itemsBelow(items, list.current.items) : [];
        if (!below.length) cursor.current = last;
        change({ items: [...items, ...below], error: undefined, ...(!below.length && { hasMore }) });
      } catch (error) {
        onErrorIgnore(error);
      }
    },
    { decorator: inTurn },
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: another query or page size is another list
  useEffect(() => {
    restart().catch(showFailure);
    return () => change({ run: list.current.run + 1 });
  }, [query, pageSize]);

  return { list, change, restart, reset, refresh, loadMore, catchUp };
};
