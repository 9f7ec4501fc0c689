import type { Documents } from '@backend/market';
import type { Timestamp } from '@/domain/basics/Timestamp';
import type { Order } from '@/domain/order/Order';

interface Purchase extends Pick<Order, 'buyer' | 'seller' | 'listingSnapshot' | 'gifting'> {
  createdAt: Timestamp;
  isFirstPurchaseFromSeller: boolean;
}

/** Adds the documents by which windows of a live show know when to celebrate a gift or a first purchase. */
export const celebratePurchase = (
  documents: Documents,
  liveStreamId: string,
  { buyer, seller, createdAt, isFirstPurchaseFromSeller, listingSnapshot, gifting }: Purchase,
) => {
  const show = `liveStreams/${liveStreamId}`;
  const { name, defaultImage } = listingSnapshot ?? {};
  // A host who gives something away hasn't bought it.
  if (buyer?.id !== seller?.id)
    documents.add(`${show}/purchases`, {
      isFirstPurchaseFromSeller,
      createdAt,
      listing: { name, defaultImage },
      seller,
      buyer,
    });
  if (gifting) documents.add(`${show}/gifts`, { createdAt, fromUser: buyer, toUser: gifting.recipient });
};
