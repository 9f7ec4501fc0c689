import { useMemo } from 'react';
import { useOnPageReturn } from '@/components/navigation/useOnPageReturn';
import { useGlobalShoppingContext } from '@/flows/shop/useGlobalShoppingContext';
import { useShoppingContext } from '@/flows/shop/useShoppingContext';
import { useWatchValue } from '@/services/async/useWatchValue';
import { storeListingItemWithMetadataToProductItem } from '@/services/converters/storeListingItemWithMetadataToProductItem';
import { useAsyncPagination } from '@/services/paging/useAsyncPagination';
import { usePageSize } from '@/services/paging/usePageSize';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/** The products for sale that match the shop's category and query. Restarts when these or the sort order change. */
export const useSearchProducts = ({ limit }: { limit: number }) => {
  const { searchService } = useServiceFactory();
  const { query, sortInfo, selectedFeaturedTags } = useGlobalShoppingContext();
  const { activeCategoryId } = useShoppingContext();
  const search = useMemo(
    () => ({
      query,
      sellerTags: [...new Set(selectedFeaturedTags.flatMap(({ sellerTags = [] }) => sellerTags))],
      sortBy: sortInfo?.sortBy,
      order: sortInfo?.sortOrder,
      minQuantity: 1,
      categoryId: activeCategoryId,
    }),
    [query, sortInfo, selectedFeaturedTags, activeCategoryId],
  );
  const pageSize = usePageSize(limit, [search]);

  const products = useAsyncPagination(async ({ page: pageNo }) => {
    const { data } = await searchService.searchApiControllerSearchPublicListingsV2({
      ...search,
      pageNo,
      pageSize,
    });
    return {
      data: data.rows.map(storeListingItemWithMetadataToProductItem),
      nextPageNumber: data.rows.length === pageSize ? pageNo + 1 : undefined,
    };
  });
  useWatchValue(search, (before) => before && products.reset());
  useOnPageReturn(products.catchUp);
  return products;
};
