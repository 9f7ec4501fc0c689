import { useEffect, useRef, useState } from 'react';
import { memorizeWhileInFlight } from '@/services/async/memorizeWhileInFlight';
import { usePersistFn } from '@/services/async/usePersistFn';
import { captureException } from '@/services/errors/captureException';
import type { LiveQuery } from './LiveQuery';
import type { PaginationState } from './PaginationState';

type LiveList<Item> = Omit<PaginationState<Item>, 'isRefreshing' | 'reset' | 'refresh'>;

/**
 * For lists that seldom pass a few pages: all that is loaded stays live, so that what is removed
 * or moves elsewhere does so on the screen too. Another `query` begins anew: keep it the same.
 */
export const useLiveList = <Item extends { id: string }>(
  query: LiveQuery<Item>,
  pageSize = 18,
): LiveList<Item> => {
  const [limit, setLimit] = useState(pageSize);
  const [answer, setAnswer] = useState<{ query?: unknown; data: Item[]; limit: number; error?: unknown }>({
    data: [],
    limit: 0,
  });
  const hasMore = useRef(true);
  const whenLoaded = useRef<() => void>(undefined);

  useEffect(() => {
    const answered = () => {
      whenLoaded.current?.();
      whenLoaded.current = undefined;
    };
    const listening = query((all) => all.limit(limit)).subscribe({
      next: ({ docs, querySnapshot }) => {
        hasMore.current = querySnapshot.size >= limit;
        setAnswer({ query, data: docs, limit });
        answered();
      },
      error: (error) => {
        captureException(error);
        setAnswer(({ data }) => ({ query, data, limit, error }));
        answered();
      },
    });
    return () => listening.unsubscribe();
  }, [query, limit]);

  const isCurrent = answer.query === query;
  const isLoadingMore = isCurrent && answer.limit < limit;
  const loadMore = usePersistFn(
    async () => {
      if (!isCurrent || !hasMore.current) return;
      await new Promise<void>((resolve) => {
        whenLoaded.current = resolve;
        setLimit(limit + pageSize);
      });
    },
    { decorator: memorizeWhileInFlight },
  );
  return {
    data: isCurrent ? answer.data : [],
    isInitializing: !isCurrent,
    isLoadingMore,
    hasMore: hasMore.current,
    error: answer.error,
    loadMore,
  };
};
