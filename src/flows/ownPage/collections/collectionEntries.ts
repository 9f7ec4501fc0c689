import type { OrderItem, StoreListingItem } from '@/api/models/records';

/** A bought listing, as it was then. */
export interface CollectionEntry {
  /** Of the order. */
  id: string;
  sellerId: string;
  listingId: string;
  listingSnapshot: StoreListingItem;
}

export const isCollectionEntry = (order: OrderItem): order is OrderItem & CollectionEntry =>
  Boolean(order.sellerId && order.listingId && order.listingSnapshot);

export const keyOfOrderItem = ({ sellerId, listingId }: CollectionEntry) => `${sellerId}-${listingId}`;

/** Each listing once, in the place where it first appeared; new ones stand behind the others unless `inFront`. */
export const joinCollection = (entries: CollectionEntry[], rows: CollectionEntry[], inFront = false) => {
  const latest = new Map(rows.map((row) => [keyOfOrderItem(row), row]));
  const known = entries.map((entry) => latest.get(keyOfOrderItem(entry)) ?? entry);
  for (const entry of entries) latest.delete(keyOfOrderItem(entry));
  const added = [...latest.values()];
  return inFront ? [...added, ...known] : [...known, ...added];
};
