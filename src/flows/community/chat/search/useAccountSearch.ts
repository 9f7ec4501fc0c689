import { useEffect, useState } from 'react';
import { BehaviorSubject, debounceTime, distinctUntilChanged, skip } from 'rxjs';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useOnPageReturn } from '@/components/navigation/useOnPageReturn';
import { profileItemToProfile } from '@/services/converters/profiles';
import { useStableRef } from '@/services/observables/useStableRef';
import { useInfiniteList } from '@/services/paging/useInfiniteList';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

const TYPING_PAUSE = 300;

/** Searches the accounts for `query$`, debounced. A blank query finds nothing. */
export const useAccountSearch = () => {
  const { searchService } = useServiceFactory();
  const [pageSize] = useState(useIsMobileLayout() ? 20 : 40);
  const query$ = useStableRef(() => new BehaviorSubject(''));
  const [settledQuery, setSettledQuery] = useState('');
  const list = useInfiniteList({
    limit: pageSize,
    query: async (offset: number, text?: string) => {
      const query = text?.trim();
      if (!query) return [];
      const pageNo = offset / pageSize + 1;
      const { data } = await searchService.searchApiControllerSearchAccounts({ pageNo, pageSize, query });
      return data.rows.map(profileItemToProfile);
    },
  });

  const { replace } = list;
  useOnPageReturn(() => list.catchUp(query$.value));
  useEffect(() => {
    const searching = query$
      .pipe(skip(1), debounceTime(TYPING_PAUSE), distinctUntilChanged())
      .subscribe((text) => {
        setSettledQuery(text.trim());
        void replace(text);
      });
    return () => searching.unsubscribe();
  }, [query$, replace]);

  return {
    ...list.status,
    // A new query counts as a refresh too, but it clears the list first.
    isRefreshing: list.status.isRefreshing && list.data.length > 0,
    query$,
    settledQuery,
    accounts: list.data,
    fetchMore: () => list.fetchMore(query$.value),
    refresh: () => list.refresh(query$.value),
  };
};
