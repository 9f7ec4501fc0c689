import { useEffect, useRef, useState } from 'react';
import { memorizeWhileInFlight } from '@/services/async/memorizeWhileInFlight';
import { usePersistFn } from '@/services/async/usePersistFn';
import { captureException } from '@/services/errors/captureException';
import type { LiveQuery } from './LiveQuery';
import type { PaginationState } from './PaginationState';

type LiveList<Item> = Omit<PaginationState<Item>, 'isRefreshing' | 'refresh' | 'catchUp'>;

interface LoadedList<Item> {
  query?: LiveQuery<Item>;
  /** The `request` state for which this was loaded. */
  request?: object;
  data: Item[];
  error?: unknown;
}

/**
 * For lists that rarely exceed a few pages: the whole loaded list is updated in real time, including removed and moved
 * items. A new `query` object restarts the list, so keep it stable.
 */
export const useLiveList = <Item extends { id: string }>(
  query: LiveQuery<Item>,
  pageSize = 18,
): LiveList<Item> => {
  // Setting a new object subscribes again, even with the same limit.
  const [request, setRequest] = useState({ limit: pageSize });
  const [loaded, setLoaded] = useState<LoadedList<Item>>({ data: [] });
  const hasMore = useRef(true);
  const whenLoaded = useRef<() => void>(undefined);

  useEffect(() => {
    const onLoaded = () => {
      whenLoaded.current?.();
      whenLoaded.current = undefined;
    };
    const listening = query((all) => all.limit(request.limit)).subscribe({
      next: ({ docs, querySnapshot }) => {
        hasMore.current = querySnapshot.size >= request.limit;
        setLoaded({ query, request, data: docs });
        onLoaded();
      },
      error: (error) => {
        captureException(error);
        setLoaded((last) => ({ query, request, data: last.query === query ? last.data : [], error }));
        onLoaded();
      },
    });
    return () => listening.unsubscribe();
  }, [query, request]);

  const isCurrent = loaded.query === query;
  const isLoaded = isCurrent && loaded.request === request;
  const load = (limit: number) =>
    new Promise<void>((resolve) => {
      whenLoaded.current?.();
      whenLoaded.current = resolve;
      setRequest({ limit });
    });
  const loadMore = usePersistFn(
    async () => {
      if (!isCurrent) return;
      if (loaded.error) await load(request.limit);
      else if (hasMore.current) await load(request.limit + pageSize);
    },
    { decorator: memorizeWhileInFlight },
  );
  const reset = usePersistFn(() => load(pageSize));
  return {
    data: isCurrent ? loaded.data : [],
    isInitializing: !isCurrent,
    isLoadingMore: isCurrent && !isLoaded,
    hasMore: hasMore.current,
    error: isLoaded ? loaded.error : undefined,
    loadMore,
    reset,
  };
};
