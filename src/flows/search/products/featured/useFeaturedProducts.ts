import { BehaviorSubject } from 'rxjs';
import { PageLiveStreamRowTypeEnum } from '@/api/enums/recordTypes';
import { useSearchResults } from '@/flows/search/page/useSearchResults';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

export interface FeaturedStoreWithProducts {
  sellerId: string;
  /** Type of the show for which the store is featured. */
  type: 'liveShow' | 'upcomingShow';
  showId: string;
}

export const featuredStoreWithProductsKeyExtractor = ({ sellerId, showId }: FeaturedStoreWithProducts) =>
  `${sellerId}:${showId}`;

/** `useSearchResults` needs a query, but featured stores don't depend on one. */
const noQuery$ = new BehaviorSubject('');

export const useFeaturedProducts = () => {
  const { discoveryService } = useServiceFactory();
  return useSearchResults({
    limit: 10,
    query$: noQuery$,
    keyExtractor: featuredStoreWithProductsKeyExtractor,
    search: async ({ pageNo, limit: pageSize }) => {
      const { data, total } = await discoveryService.discoveryApiControllerShowPageProducts({
        pageNo,
        pageSize,
      });
      const stores = data.rows.map(
        (row): FeaturedStoreWithProducts =>
          row.type === PageLiveStreamRowTypeEnum.LiveStream
            ? { sellerId: row.sellerId, type: 'liveShow', showId: row.liveStreamId }
            : { sellerId: row.sellerId, type: 'upcomingShow', showId: row.upcomingShowId },
      );
      return { data: stores, total };
    },
  });
};
