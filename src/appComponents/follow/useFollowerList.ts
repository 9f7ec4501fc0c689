import { useEffect } from 'react';
import { type BehaviorSubject, skip } from 'rxjs';
import {
  SearchApiControllerSearchProfilesFollowersOrderEnum as Order,
  SearchApiControllerSearchProfilesFollowersSortByEnum as SortBy,
} from '@/api/enums/sorting';
import { useWatchValue } from '@/services/async/useWatchValue';
import { profileFollowerItemToProfile } from '@/services/converters/profiles';
import { useAsyncPagination } from '@/services/paging/useAsyncPagination';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

export type FollowKind = 'followers' | 'followings';

const PAGE_SIZE = 20;

/** The signed-in user's followers or followings, latest first, filtered by the search text. */
export const useFollowerList = (kind: FollowKind, searchText: BehaviorSubject<string>) => {
  const { searchService } = useServiceFactory();
  const userId = useCurrentUserId();
  const list = useAsyncPagination(async ({ page }) => {
    if (!userId) return { data: [] };
    const search = {
      userId,
      query: searchText.value,
      pageNo: page,
      pageSize: PAGE_SIZE,
      sortBy: SortBy.Timestamp,
      order: Order.Desc,
    };
    const { data } =
      kind === 'followings'
        ? await searchService.searchApiControllerSearchProfilesFollowings(search)
        : await searchService.searchApiControllerSearchProfilesFollowers(search);
    return {
      data: data.rows.map(profileFollowerItemToProfile),
      nextPageNumber: data.rows.length === PAGE_SIZE ? page + 1 : undefined,
    };
  });
  const { reset } = list;
  useWatchValue(userId ?? null, (before) => before !== undefined && reset());
  useEffect(() => {
    const searching = searchText.pipe(skip(1)).subscribe(reset);
    return () => searching.unsubscribe();
  }, [searchText, reset]);
  return list;
};
