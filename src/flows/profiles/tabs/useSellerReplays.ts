import { useProfileContext } from '@/flows/profiles/context/ProfileContext';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { isHasMore } from '@/services/paging/isHasMore';
import { useAsyncPagination } from '@/services/paging/useAsyncPagination';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { searchSellerReplays } from './searchSellerReplays';

/** A seller's recordings, unless the seller keeps them out of the app. */
export const useSellerReplays = (pageSize = 20) => {
  const { userId, features$ } = useProfileContext();
  const [{ preferReplaysHiddenInApp }] = useBehaviorSubject(features$);
  const { searchService } = useServiceFactory();
  return useAsyncPagination(
    async ({ page: pageNo }) => {
      if (preferReplaysHiddenInApp) return { data: [] };
      const { answer, replays } = await searchSellerReplays(searchService, { userId, pageNo, pageSize });
      const goesOn = isHasMore({ pageSize, pageNo }, answer) && replays.length < answer.total;
      return { data: replays, nextPageNumber: goesOn ? pageNo + 1 : undefined };
    },
    { keepDataBeforeRefresh: true },
  );
};
