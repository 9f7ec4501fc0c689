import type { OrderItem, StoreListingItem } from '@/api/models/records';

/** A listing that the user has bought, as it was at that time. */
export interface CollectionEntry {
  /** The order's id. */
  id: string;
  sellerId: string;
  listingId: string;
  listingSnapshot: StoreListingItem;
}

export const isCollectionEntry = (order: OrderItem): order is OrderItem & CollectionEntry =>
  Boolean(order.sellerId && order.listingId && order.listingSnapshot);

export const keyOfOrderItem = ({ sellerId, listingId }: CollectionEntry) => `${sellerId}-${listingId}`;

/** Merges `rows` into `entries`: known listings keep their place, new ones come last, or first if `inFront`. */
export const joinCollection = (entries: CollectionEntry[], rows: CollectionEntry[], inFront = false) => {
  const latest = new Map(rows.map((row) => [keyOfOrderItem(row), row]));
  const known = entries.map((entry) => latest.get(keyOfOrderItem(entry)) ?? entry);
  for (const entry of entries) latest.delete(keyOfOrderItem(entry));
  const added = [...latest.values()];
  return inFront ? [...added, ...known] : [...known, ...added];
};
