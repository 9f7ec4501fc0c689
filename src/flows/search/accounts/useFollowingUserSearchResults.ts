import {
  SearchApiControllerSearchProfilesFollowingsOrderEnum,
  SearchApiControllerSearchProfilesFollowingsSortByEnum,
} from '@/api/enums/sorting';
import { profileFollowerItemToProfile } from '@/services/converters/profiles';
import { isHasMore } from '@/services/paging/isHasMore';
import { useAsyncPagination } from '@/services/paging/useAsyncPagination';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

const PAGE_SIZE = 50;

/** The users whom the signed-in user follows, sorted by username. */
export const useFollowingUserSearchResults = () => {
  const { searchService } = useServiceFactory();
  const me = useCurrentUserId();
  return useAsyncPagination(async ({ page: pageNo }) => {
    if (!me) return { data: [] };
    const paging = { pageNo, pageSize: PAGE_SIZE };
    const found = await searchService.searchApiControllerSearchProfilesFollowings({
      ...paging,
      userId: me,
      sortBy: SearchApiControllerSearchProfilesFollowingsSortByEnum.Username,
      order: SearchApiControllerSearchProfilesFollowingsOrderEnum.Asc,
    });
    return {
      data: found.data.rows.map(profileFollowerItemToProfile),
      nextPageNumber: isHasMore(paging, found) ? pageNo + 1 : null,
    };
  });
};
