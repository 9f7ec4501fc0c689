import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { isDoneAlready } from '@/services/rest/isDoneAlready';
import { isRefusal } from '@/services/rest/isRefusal';
import { requireUserId } from '@/services/session/requireUserId';

/** Ratings without an answer, by user and product. They outlast the page: its user may begin anew. */
const unanswered = new Set<string>();

/** A rating that an earlier try has made, unheard, counts as made. */
export const useProductRating = (storeId: string, listingId: string) => {
  const { storeListingService } = useServiceFactory();
  const onRate = async (score: number) => {
    const rating = [requireUserId(), storeId, listingId].join('/');
    try {
      await storeListingService.storeListingApiControllerCreateStoreListingRating({
        storeId,
        listingId,
        storeListingRatingRequest: { score },
      });
    } catch (failure) {
      if (!isRefusal(failure)) unanswered.add(rating);
      if (!isDoneAlready(failure) || !unanswered.has(rating)) throw failure;
    }
    unanswered.delete(rating);
  };
  return { onRate };
};
