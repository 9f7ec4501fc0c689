import { OrderGroupRole } from '@/api/enums/orderStatuses';
import { useOnPageReturn } from '@/components/navigation/useOnPageReturn';
import type { RichOrderItem } from '@/domain/order/Order';
import { useWatchValue } from '@/services/async/useWatchValue';
import { orderItemToOrder } from '@/services/converters/orderItemToOrder';
import { makeDebug } from '@/services/debug';
import { isHasMore } from '@/services/paging/isHasMore';
import { useAsyncPagination } from '@/services/paging/useAsyncPagination';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useOnNewOrder } from './useOnNewOrder';

const debug = makeDebug('orders', true);

interface OrderListOptions {
  mode: 'purchased' | 'sold';
  /** The user whose purchases are listed; in the mode "sold", only orders of this buyer are listed. */
  buyerId?: string;
  /** The user whose sales are listed; in the mode "purchased", only orders from this seller are listed. */
  sellerId?: string;
  limit?: number;
  /** Names the caller in the log. */
  origin: string;
  /** Called each time the first page has loaded. */
  onRefreshed?: () => void;
}

/** A user's orders, newest first; new ones appear by themselves. Orders in the same parcel share a row. */
export const useOrderListAsyncPagination = ({
  mode,
  buyerId,
  sellerId,
  limit: pageSize = 20,
  origin,
  onRefreshed,
}: OrderListOptions) => {
  const { searchService } = useServiceFactory();
  const search = async (pageNo: number) => {
    const groupStatus = [OrderGroupRole.Master, OrderGroupRole.Customer];
    const page = { pageNo, pageSize, groupStatus, sortBy: 'createdAt', order: 'desc' } as const;
    if (mode === 'purchased' && buyerId)
      return searchService.searchApiControllerSearchUserOrders({
        ...page,
        userId: buyerId,
        sellerId,
        allOrders: true,
      });
    if (mode === 'sold' && sellerId)
      return searchService.searchApiControllerSearchSellerOrders({ ...page, storeId: sellerId, buyerId });
    return { total: 0, data: { rows: [] } };
  };
  const list = useAsyncPagination<RichOrderItem>(async ({ page: pageNo }) => {
    const response = await search(pageNo).catch((failure) => {
      debug.error(`An error occurred while search ${mode} orders from %s: `, origin, failure);
      throw failure;
    });
    if (pageNo === 1) onRefreshed?.();
    return {
      data: response.data.rows.map(orderItemToOrder),
      nextPageNumber: isHasMore({ pageSize, pageNo }, response) ? pageNo + 1 : undefined,
    };
  });
  useOnPageReturn(list.catchUp);
  const [role, userId] =
    mode === 'sold' ? (['sellerId', sellerId] as const) : (['buyerId', buyerId] as const);
  useOnNewOrder(role, userId, list.catchUp);
  // Start over if another user signs in while the page is open.
  useWatchValue(userId ?? null, (before) => before !== undefined && list.reset());
  return list;
};
