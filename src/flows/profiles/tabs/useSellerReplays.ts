import { useOnPageReturn } from '@/components/navigation/useOnPageReturn';
import { useProfileContext } from '@/flows/profiles/context/ProfileContext';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { isHasMore } from '@/services/paging/isHasMore';
import { useAsyncPagination } from '@/services/paging/useAsyncPagination';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { searchSellerReplays } from './searchSellerReplays';

/** A seller's recordings; empty if the seller hides them in the app. */
export const useSellerReplays = (pageSize = 20) => {
  const { userId, features$ } = useProfileContext();
  const [{ preferReplaysHiddenInApp }] = useBehaviorSubject(features$);
  const { searchService } = useServiceFactory();
  const replays = useAsyncPagination(
    async ({ page: pageNo }) => {
      if (preferReplaysHiddenInApp) return { data: [] };
      const { response, replays: data } = await searchSellerReplays(searchService, {
        userId,
        pageNo,
        pageSize,
      });
      const goesOn = isHasMore({ pageSize, pageNo }, response) && data.length < response.total;
      return { data, nextPageNumber: goesOn ? pageNo + 1 : undefined };
    },
    { keepDataBeforeRefresh: true },
  );
  // A live show may have ended in the meantime: it is then among the recordings.
  useOnPageReturn(replays.catchUp);
  return replays;
};
