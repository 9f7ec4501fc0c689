import { useEffect } from 'react';
import type { ProductItem } from '@/domain/listing/ProductItem';
import { useGlobalShoppingContext } from '@/flows/shop/useGlobalShoppingContext';
import { useShoppingContext } from '@/flows/shop/useShoppingContext';
import { storeListingItemWithMetadataToProductItem } from '@/services/converters/storeListingItemWithMetadataToProductItem';
import { useInfiniteList } from '@/services/paging/useInfiniteList';
import { usePageSize } from '@/services/paging/usePageSize';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

const keyExtractor = ({ id }: ProductItem) => id;

/** What is for sale in the shop's category, by its words and in its order. The list begins anew with each change of them. */
export const useSearchProducts = ({ limit: wanted }: { limit: number }) => {
  const { searchService } = useServiceFactory();
  const shopping = useGlobalShoppingContext();
  const { query, sortInfo, selectedFeaturedTags } = shopping;
  const { activeCategoryId } = useShoppingContext();
  const filters = [query, sortInfo, selectedFeaturedTags, activeCategoryId];
  const limit = usePageSize(wanted, filters);

  const list = useInfiniteList<ProductItem>({
    limit,
    lazy: true,
    keyExtractor,
    query: async (offset) => {
      const { data } = await searchService.searchApiControllerSearchPublicListingsV2({
        query,
        sellerTags: [...new Set(selectedFeaturedTags.flatMap(({ sellerTags = [] }) => sellerTags))],
        sortBy: sortInfo?.sortBy,
        order: sortInfo?.sortOrder,
        pageNo: Math.floor(offset / limit) + 1,
        pageSize: limit,
        minQuantity: 1,
        categoryId: activeCategoryId,
      });
      return data.rows.map(storeListingItemWithMetadataToProductItem);
    },
  });
  const { fetchWithReset } = list;
  useEffect(() => {
    fetchWithReset();
  }, [fetchWithReset, ...filters]);
  return { ...shopping, ...list, keyExtractor };
};
