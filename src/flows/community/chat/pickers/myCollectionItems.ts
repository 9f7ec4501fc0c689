import type { Listing } from '@/domain/listing/Listing';
import type { RichOrderItem } from '@/domain/order/Order';

/** A listing that the user has bought, with those of its orders that have been loaded. */
export interface MyCollectionItem {
  /** The listing's id. */
  id: string;
  listing: Listing;
  sellerId: string;
  storeFrontName?: string;
  orders: RichOrderItem[];
}

const richOrderItemToMyCollectionItem = (order: RichOrderItem): MyCollectionItem => {
  const { listingSnapshot, listingId = '', sellerId = '', store } = order;
  const storeFrontName = listingSnapshot?.storeFrontName ?? store?.name;
  const listing = { id: listingId, ...listingSnapshot, storeFrontName };
  return { id: listing.id, listing, sellerId, storeFrontName: store?.name, orders: [order] };
};

/** Groups the orders into one item for each listing, in order of first appearance. */
export const myCollectionItemsMerged = (orders: RichOrderItem[]) => {
  const items = new Map<string, MyCollectionItem>();
  for (const order of orders) {
    const item = richOrderItemToMyCollectionItem(order);
    const first = items.get(item.id);
    if (first) first.orders.push(order);
    else items.set(item.id, item);
  }
  return [...items.values()];
};
