import type { ProductRow } from '@/api/models/search';
import type { ProductItem } from '@/domain/listing/ProductItem';
import { useSearchResults } from '@/flows/search/page/useSearchResults';
import { useSearchContext } from '@/flows/search/useSearchContext';
import { apiServerProductSearchItemToListing } from '@/services/converters/listings';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/** `source` is part of the key, because a product can be found twice: in a live show and in its store. */
export const productSearchResultItemKeyExtractor = ({ source, id }: Pick<ProductItem, 'source' | 'id'>) =>
  `${source ?? ''}:${id}`;

const toProductItem = (row: ProductRow): ProductItem => {
  const { listingId, sellerId, source, liveStreamId } = row;
  return { ...apiServerProductSearchItemToListing(row), listingId, sellerId, source, liveStreamId };
};

/** The products that match the page's query, or all products if it is blank. */
export const useProductSearchResults = ({ limit = 15 }: { limit?: number } = {}) => {
  const { searchService } = useServiceFactory();
  const { query$ } = useSearchContext();
  return useSearchResults<ProductItem>({
    limit,
    query$,
    keyExtractor: productSearchResultItemKeyExtractor,
    search: async ({ keyword, pageNo, limit: pageSize }) => {
      const { data, total } = await searchService.searchApiControllerSearchProducts({
        pageNo,
        pageSize,
        query: keyword,
      });
      return { data: data.rows.map(toProductItem), total };
    },
  });
};
