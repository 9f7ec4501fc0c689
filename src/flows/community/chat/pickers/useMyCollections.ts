/*
 * Loads the signed-in user's orders page by page and presents them grouped by listing. Paging
 * counts orders, not listings, so a page of 20 orders can add fewer than 20 items.
 */
import { useMemo } from 'react';
import { orderItemToOrder } from '@/services/converters/orderItemToOrder';
import { useAsyncPagination } from '@/services/paging/useAsyncPagination';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { myCollectionItemsMerged } from './myCollectionItems';

/** The listings that the signed-in user has bought, from one seller or from all. */
export const useMyCollections = ({
  sellerId,
  limit: pageSize = 20,
}: {
  sellerId?: string;
  limit?: number;
}) => {
  const { searchService } = useServiceFactory();
  const userId = useCurrentUserId();
  const orders = useAsyncPagination(async ({ page: pageNo }) => {
    if (!userId) return { data: [] };
    const { data } = await searchService.searchApiControllerSearchUserOrders({
      userId,
      pageNo,
      pageSize,
      sellerId,
    });
    // A full page means there may be more: with a page size of 20, 20 rows on page 3 lead to page
    // 4, while 19 rows end the list.
    return {
      data: data.rows.map(orderItemToOrder),
      nextPageNumber: data.rows.length === pageSize ? pageNo + 1 : undefined,
    };
  });
  return { ...orders, data: useMemo(() => myCollectionItemsMerged(orders.data), [orders.data]) };
};
