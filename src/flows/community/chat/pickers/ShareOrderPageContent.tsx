import { useMemo } from 'react';
import { useOrderListAsyncPagination } from '@/appComponents/orders/useOrderListAsyncPagination';
import type { RichOrderItem } from '@/domain/order/Order';
import { ShareOrderItemCell } from './ShareOrderItemCell';
import { SharePicker } from './SharePicker';

export interface ShareOrderParams {
  /** The signed-in user is the buyer of "purchased" orders, and the seller of "sold" ones. */
  criterion: { mode: 'purchased' | 'sold'; buyerId: string; sellerId: string };
  title: string;
  onShare: (orders: RichOrderItem[]) => void;
}

/** A picker for the orders between two users. */
const ShareOrderPageContent = ({ criterion, title, onShare }: ShareOrderParams) => {
  const pagination = useOrderListAsyncPagination({ ...criterion, limit: 10, origin: 'share order page' });
  // A purchase from one's own store doesn't count as a sale.
  const data = useMemo(
    () =>
      pagination.data.filter(
        ({ buyerId, sellerId }) => criterion.mode === 'purchased' || buyerId !== sellerId,
      ),
    [pagination.data, criterion.mode],
  );
  return (
    <SharePicker
      title={title}
      noun="order"
      emptyText="There're no orders for sharing right now. "
      pagination={{ ...pagination, data }}
      Card={ShareOrderItemCell}
      aspectRatio={3 / 4}
      onShare={onShare}
    />
  );
};
export default ShareOrderPageContent;
