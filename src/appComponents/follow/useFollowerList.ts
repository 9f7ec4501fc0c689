import { useEffect } from 'react';
import type { BehaviorSubject } from 'rxjs';
import {
  SearchApiControllerSearchProfilesFollowersOrderEnum as Order,
  SearchApiControllerSearchProfilesFollowersSortByEnum as SortBy,
} from '@/api/enums/sorting';
import type { Profile } from '@/domain/profile/Profile';
import { usePersistFn } from '@/services/async/usePersistFn';
import { profileFollowerItemToProfile } from '@/services/converters/profiles';
import { useInfiniteList } from '@/services/paging/useInfiniteList';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

export type FollowKind = 'followers' | 'followings';

const PAGE_SIZE = 20;

/** Who follows the signed-in user, or whom the user follows: the latest first, narrowed by the text as it is typed. */
export const useFollowerList = (kind: FollowKind, searchText: BehaviorSubject<string>) => {
  const { searchService } = useServiceFactory();
  const userId = useCurrentUserId();
  const list = useInfiniteList<Profile, [query: string]>({
    limit: PAGE_SIZE,
    lazy: true,
    keyExtractor: ({ id }) => id,
    query: async (offset, query) => {
      if (!userId) return [];
      const search = {
        userId,
        query,
        pageNo: offset / PAGE_SIZE + 1,
        pageSize: PAGE_SIZE,
        sortBy: SortBy.Timestamp,
        order: Order.Desc,
      };
      const { data } =
        kind === 'followings'
          ? await searchService.searchApiControllerSearchProfilesFollowings(search)
          : await searchService.searchApiControllerSearchProfilesFollowers(search);
      return data.rows.map(profileFollowerItemToProfile);
    },
  });
  const { data, status, replace, fetchMore, fetchSinceLastError } = list;
  // biome-ignore lint/correctness/useExhaustiveDependencies: whoever signs in has a list of their own
  useEffect(() => {
    const searching = searchText.subscribe(replace);
    return () => searching.unsubscribe();
  }, [searchText, replace, userId]);

  const isInitializing = status.isRefreshing;
  const begin = usePersistFn(() => replace(searchText.value));
  return {
    data,
    isInitializing,
    isRefreshing: isInitializing,
    isLoadingMore: status.isLoading,
    // How the list before it ended says nothing of the one that is on its way.
    hasMore: isInitializing || status.hasMore,
    error: status.error,
    loadMore: usePersistFn(() =>
      status.error ? fetchSinceLastError(searchText.value) : fetchMore(searchText.value),
    ),
    reset: begin,
    refresh: begin,
  };
};
