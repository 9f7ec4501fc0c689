import { useEffect, useRef, useState } from 'react';
import { memorizeWhileInFlight } from '@/services/async/memorizeWhileInFlight';
import { usePersistFn } from '@/services/async/usePersistFn';
import { captureException } from '@/services/errors/captureException';
import type { LiveQuery } from './LiveQuery';
import type { PaginationState } from './PaginationState';

type LiveList<Item> = Omit<PaginationState<Item>, 'isRefreshing' | 'refresh' | 'catchUp'>;

interface Answer<Item> {
  query?: LiveQuery<Item>;
  /** The `asked` state for which this was loaded. */
  asked?: object;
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
  const [asked, setAsked] = useState({ limit: pageSize });
  const [answer, setAnswer] = useState<Answer<Item>>({ data: [] });
  const hasMore = useRef(true);
  const whenLoaded = useRef<() => void>(undefined);

  useEffect(() => {
    const answered = () => {
      whenLoaded.current?.();
      whenLoaded.current = undefined;
    };
    const listening = query((all) => all.limit(asked.limit)).subscribe({
      next: ({ docs, querySnapshot }) => {
        hasMore.current = querySnapshot.size >= asked.limit;
        setAnswer({ query, asked, data: docs });
        answered();
      },
      error: (error) => {
        captureException(error);
        setAnswer((last) => ({ query, asked, data: last.query === query ? last.data : [], error }));
        answered();
      },
    });
    return () => listening.unsubscribe();
  }, [query, asked]);

  const isCurrent = answer.query === query;
  const isAnswered = isCurrent && answer.asked === asked;
  const ask = (limit: number) =>
    new Promise<void>((resolve) => {
      whenLoaded.current?.();
      whenLoaded.current = resolve;
      setAsked({ limit });
    });
  const loadMore = usePersistFn(
    async () => {
      if (!isCurrent) return;
      if (answer.error) await ask(asked.limit);
      else if (hasMore.current) await ask(asked.limit + pageSize);
    },
    { decorator: memorizeWhileInFlight },
  );
  const reset = usePersistFn(() => ask(pageSize));
  return {
    data: isCurrent ? answer.data : [],
    isInitializing: !isCurrent,
    isLoadingMore: isCurrent && !isAnswered,
    hasMore: hasMore.current,
    error: isAnswered ? answer.error : undefined,
    loadMore,
    reset,
  };
};
