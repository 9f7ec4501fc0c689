import { useCallback } from 'react';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

export const useProductRating = (storeId: string, listingId: string) => {
  const { storeListingService } = useServiceFactory();
  const onRate = useCallback(
    async (score: number) => {
      await storeListingService.storeListingApiControllerCreateStoreListingRating({
        storeId,
        listingId,
        storeListingRatingRequest: { score },
      });
    },
    [storeListingService, storeId, listingId],
  );
  return { onRate };
};
