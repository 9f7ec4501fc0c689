import type { ProductRow } from '@/api/models/search';
import type { ProductItem } from '@/domain/listing/ProductItem';
import { useSearchResults } from '@/flows/search/page/useSearchResults';
import { useSearchContext } from '@/flows/search/useSearchContext';
import { apiServerProductSearchItemToListing } from '@/services/converters/listings';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/** A product may be found twice: on air and in its store. */
export const productSearchResultItemKeyExtractor = ({ source, id }: Pick<ProductItem, 'source' | 'id'>) =>
  `${source ?? ''}:${id}`;

const toProductItem = (row: ProductRow): ProductItem => {
  const { listingId, sellerId, source, liveStreamId } = row;
  return { ...apiServerProductSearchItemToListing(row), listingId, sellerId, source, liveStreamId };
};

/** The products that are found for the page's query; all of them for a blank one. */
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
