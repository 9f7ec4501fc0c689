import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { doneOnce } from '@/services/rest/doneOnce';
import { requireUserId } from '@/services/session/requireUserId';

export const useProductRating = (storeId: string, listingId: string) => {
  const { storeListingService } = useServiceFactory();
  const onRate = (score: number) =>
    doneOnce(`ratings/${[requireUserId(), storeId, listingId].join('/')}`, () =>
      storeListingService.storeListingApiControllerCreateStoreListingRating({
        storeId,
        listingId,
        storeListingRatingRequest: { score },
      }),
    );
  return { onRate };
};
