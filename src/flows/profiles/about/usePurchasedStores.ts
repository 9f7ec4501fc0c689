import { useAsyncPagination } from '@/services/paging/useAsyncPagination';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

const MOST_STORES = 200;

/** The stores in which a user has bought something. */
export const usePurchasedStores = (userId: string) => {
  const { searchService } = useServiceFactory();
  return useAsyncPagination(async () => {
    try {
      const { rows } = await searchService.searchApiControllerSearchPurchasedStores({
        userId,
        size: MOST_STORES,
      });
      const data = rows.map((seller) => {
        const { id, storeFrontName = '', avatar = '' } = seller;
        return { id, name: storeFrontName, imageSrc: avatar, seller };
      });
      return { data };
    } catch (failure) {
      // biome-ignore lint/suspicious/noConsole: the rest of the page is still worth showing
      console.error('An error occurred while load profile following sellers: ', failure);
      return { data: [] };
    }
  });
};
