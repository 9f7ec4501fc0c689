import { useEffect, useMemo, useRef } from 'react';
import { debounceTime, distinctUntilChanged, filter, map, type Observable, switchMap, take } from 'rxjs';
import { useIsPageFocused$ } from '@/components/navigation/useIsPageFocused$';
import { useOnPageReturn } from '@/components/navigation/useOnPageReturn';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useInfiniteList } from '@/services/paging/useInfiniteList';

interface SearchedPage {
  /** The trimmed query. */
  keyword: string;
  offset: number;
  limit: number;
  pageNo: number;
}
interface SearchResultsOptions<Item> {
  /** The size of a page. */
  limit: number;
  search: (page: SearchedPage) => Promise<{ data: Item[]; total: number }>;
  query$: Observable<string>;
  /** Debounce time for the query, in milliseconds. */
  debounced?: number;
  /** If set, removes duplicates: of the items with the same key only the first one stays. */
  keyExtractor?: (item: Item) => string;
  /** The search's name in the analytics. Without it no events are logged. */
  type?: string;
}

const firstOfEachKey = <Item>(items: Item[], keyOf: (item: Item) => string) => {
  const seen = new Set<string>();
  return items.filter((item) => {
    const key = keyOf(item);
    return !seen.has(key) && seen.add(key);
  });
};

/** The paginated results for the page's query. A tab in the background doesn't search until it is shown. */
export const useSearchResults = <Item>({
  limit,
  search,
  query$,
  debounced = 0,
  keyExtractor,
  type,
}: SearchResultsOptions<Item>) => {
  const isPageFocused$ = useIsPageFocused$();
  const shownQuery = useRef<string>(undefined);
  const { replace, fetchMore, fetchSinceLastError, catchUp, data, ...list } = useInfiniteList<
    Item,
    [query: string]
  >({
    limit,
    lazy: true,
    query: async (offset, query) => {
      if (type) AnalyticEvents.default.searchRequested({ type, query });
      const pageNo = Math.floor(offset / limit) + 1;
      const found = await search({ keyword: query.trim(), offset, limit, pageNo });
      if (type) AnalyticEvents.default.searchResultReturned({ type, query, total: found.total });
      return found.data;
    },
  });

  useEffect(() => {
    const whenFocused = (query: string) =>
      isPageFocused$.pipe(
        filter(Boolean),
        take(1),
        map(() => query),
      );
    const load = async (query: string) => {
      await replace(query);
      return query;
    };
    const searching = query$
      .pipe(debounceTime(debounced), switchMap(whenFocused), distinctUntilChanged(), switchMap(load))
      .subscribe((query) => {
        shownQuery.current = query;
      });
    return () => searching.unsubscribe();
  }, [query$, debounced, isPageFocused$, replace]);

  const ofShownQuery = (load: (query: string) => Promise<void>) => async () => {
    if (shownQuery.current !== undefined) await load(shownQuery.current);
  };
  useOnPageReturn(ofShownQuery(catchUp));

  return {
    ...list,
    data: useMemo(() => (keyExtractor ? firstOfEachKey(data, keyExtractor) : data), [data, keyExtractor]),
    fetchMore: ofShownQuery(fetchMore),
    fetchSinceLastError: ofShownQuery(fetchSinceLastError),
  };
};
