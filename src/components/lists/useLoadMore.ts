import { useEffect, useRef, useState } from 'react';
import { memorizeWhileInFlight } from '@/services/async/memorizeWhileInFlight';
import { usePersistFn } from '@/services/async/usePersistFn';
import type { Pagination } from './Pagination';
import type { useFlatListScrollInfo } from './useFlatListScrollInfo';

/** In ms. If new rows haven't made the list longer within this time, the next page is loaded. */
const LAYOUT_TIME = 300;
/**
 * In ms. After a failure the footer with the retry button often makes the list report its end again: without this
 * pause, the list would immediately load again.
 */
const PAUSE_AFTER_FAILURE = 3000;

interface LoadMoreOptions {
  pagination: Pagination<unknown>;
  /** The number of rows that the cells take up. */
  rowCount: number;
  scrollInfo: ReturnType<typeof useFlatListScrollInfo>[0];
  autoGrow: boolean;
}

/**
 * Call `loadMore` when the user reaches the end of the list, and `retry` when the user presses the retry button after a
 * failure. If a page adds no visible rows, the next one is loaded automatically.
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
    // An empty list reports its end without any scrolling: after a failure, that must not load it again.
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
