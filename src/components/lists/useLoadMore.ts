import { useEffect, useRef, useState } from 'react';
import { memorizeWhileInFlight } from '@/services/async/memorizeWhileInFlight';
import { usePersistFn } from '@/services/async/usePersistFn';
import type { Pagination } from './Pagination';
import type { useFlatListScrollInfo } from './useFlatListScrollInfo';

/** How long new rows may take to change the length of the list, in ms. */
const LAYOUT_TIME = 300;
/** A failed page often brings a footer into sight, which reads as one more arrival at the end. */
const PAUSE_AFTER_FAILURE = 3000;

interface LoadMoreOptions {
  pagination: Pagination<unknown>;
  /** The rows that all cells fill. */
  rowCount: number;
  scrollInfo: ReturnType<typeof useFlatListScrollInfo>[0];
  autoGrow: boolean;
}

/**
 * `loadMore` answers an arrival at the end with the next page, and with further ones while a page brings nothing
 * new to see. `retry` is for the person who asks again after a failure.
 */
export const useLoadMore = ({ pagination, rowCount, scrollInfo, autoGrow }: LoadMoreOptions) => {
  const { isInitializing, isLoadingMore, hasMore, error } = pagination;
  const [lastLoad, setLastLoad] = useState({ rowCount: 0, size: scrollInfo.takeSnapshot(), endedAt: 0 });
  const judged = useRef(lastLoad);

  const loadPage = usePersistFn(
    async () => {
      const before = { rowCount, size: scrollInfo.takeSnapshot() };
      await pagination.loadMore();
      setLastLoad({ ...before, endedAt: Date.now() });
    },
    { decorator: memorizeWhileInFlight },
  );
  const loadMore = usePersistFn(async () => {
    if (!hasMore || isInitializing || isLoadingMore) return;
    // Nobody scrolls to the end of an empty list: after its failure only `retry` asks.
    if (error && (!pagination.data.length || Date.now() - lastLoad.endedAt < PAUSE_AFTER_FAILURE)) return;
    await loadPage();
  });
  const retry = () => (pagination.data.length ? loadPage() : pagination.reset());

  const mayGoOn = autoGrow && hasMore && !isInitializing && !isLoadingMore && !error;
  useEffect(() => {
    if (!mayGoOn || (judged.current === lastLoad && rowCount > 0)) return;
    const hasNewRows = rowCount > lastLoad.rowCount;
    const timer = setTimeout(
      () => {
        if (hasNewRows && scrollInfo.canTriggerAnotherOnEndReached(lastLoad.size)) judged.current = lastLoad;
        else void loadMore();
      },
      hasNewRows ? LAYOUT_TIME : 0,
    );
    return () => clearTimeout(timer);
  }, [mayGoOn, lastLoad, rowCount, scrollInfo, loadMore]);

  return { loadMore, retry };
};
