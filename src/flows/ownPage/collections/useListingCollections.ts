import { useEffect, useRef, useState } from 'react';
import { isHasMore } from '@/services/paging/isHasMore';
import { useAsyncPagination } from '@/services/paging/useAsyncPagination';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { type CollectionEntry, isCollectionEntry, joinCollection } from './collectionEntries';
import { useWatchForPurchasedOrder } from './useWatchForPurchasedOrder';

/** In ms. The search needs this long to find a new order. */
const SEARCH_DELAY = 3000;

/** The listings that the signed-in user has bought, each once. A refresh removes none of them. */
export const useListingCollections = ({ pageSize = 50 }: { pageSize?: number } = {}) => {
  const { searchService } = useServiceFactory();
  const userId = useCurrentUserId();
  const pagination = useAsyncPagination(async ({ page: pageNo }) => {
    if (!userId) return { data: [] };
    const response = await searchService.searchApiControllerSearchUserOrders({
      userId,
      pageNo,
      pageSize,
      order: 'desc',
      sortBy: 'createdAt',
    });
    return {
      data: response.data.rows,
      nextPageNumber: isHasMore({ pageSize, pageNo }, response) ? pageNo + 1 : undefined,
    };
  });

  const [collections, setCollections] = useState<CollectionEntry[]>([]);
  const isPurchaseRefresh = useRef(false);
  const { data, isRefreshing, refresh } = pagination;
  useEffect(() => {
    const inFront = isPurchaseRefresh.current;
    setCollections((entries) => joinCollection(entries, data.filter(isCollectionEntry), inFront));
    if (!isRefreshing) isPurchaseRefresh.current = false;
  }, [data, isRefreshing]);

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  useWatchForPurchasedOrder(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      isPurchaseRefresh.current = true;
      void refresh();
    }, SEARCH_DELAY);
  });
  return { pagination, collections };
};
