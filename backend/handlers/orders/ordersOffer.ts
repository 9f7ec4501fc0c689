import { countAuctioned } from '@backend/handlers/auctions/countAuctioned';
import { listingCopies } from '@backend/handlers/stores/listingCopies';
import type { Documents } from '@backend/market';
import { errorInfo, refuse } from '@backend/rest/refusal';
import { ErrorReasons } from '@/api/errors';
import type { CreateOrderDtoV2, PreviewOrderDto } from '@/api/models/orders';
import { getVariantCurrentPrice } from '@/domain/listing/getVariantCurrentPrice';
import type { Listing } from '@/domain/listing/Listing';
import { maxAvailableQuantity, totalQuantity } from '@/domain/listing/listingStock';
import { getSingleOrderRefundQuantity } from '@/domain/order/orderRefunds';
import { readField } from '@/wire/documents';
import type { Fields } from '@/wire/values';
import { listOrders, listRefunds } from './storedOrders';

/** The item in a request, be it to preview an order or to place it. */
export type OrderedItem = PreviewOrderDto | CreateOrderDtoV2;

/** A listing with its price and the place where it is sold. Read from the database, not from the request. */
export interface Offer {
  sellerId: string;
  listing: Listing;
  price: number;
  /** The live show or replay that sells the listing; missing for storefronts and upcoming shows. */
  liveStream?: Fields;
  liveStreamId?: string;
  /** The host pays for the shipping. */
  isShippingFree?: boolean;
  /** A gift from the seller: nobody pays for it. */
  isOwnGift?: boolean;
}

const soldOut = () =>
  refuse(
    'FAILED_PRECONDITION',
    'This item is popular and has just sold out.',
    errorInfo(ErrorReasons.INVENTORY_SOLD_OUT),
  );

const replayOf = ({ source }: OrderedItem) => (source?.type === 'REPLAY' ? source.liveStreamId : undefined);

/** In a show the seller is always its host, whatever the request says. */
const findPlace = (documents: Documents, item: OrderedItem) => {
  const liveStreamId = item.liveStreamId ?? replayOf(item);
  if (liveStreamId) {
    const liveStream = documents.get(`liveStreams/${liveStreamId}`);
    const sellerId = readField(liveStream, 'primary.userId');
    if (!liveStream || typeof sellerId !== 'string') return refuse('NOT_FOUND', 'This show does not exist.');
    return { liveStreamId, liveStream, sellerId, listings: `liveStreams/${liveStreamId}/listings` };
  }
  const sellerId = item.upcomingShowId
    ? documents.get(`upcomingShows/${item.upcomingShowId}`)?.userId
    : item.sellerId;
  if (typeof sellerId !== 'string') return refuse('NOT_FOUND', 'This store does not exist.');
  return { sellerId, listings: `stores/${sellerId}/publicListings` };
};

export const findOffer = (documents: Documents, item: OrderedItem): Offer => {
  const { listings, ...place } = findPlace(documents, item);
  const document = documents.get(`${listings}/${item.listingId}`);
  if (!document || document.status === 'archived') return refuse('NOT_FOUND', 'This item is no longer sold.');
  const listing: Listing = { ...document, id: item.listingId };
  const variants = listing.variants ?? [];
  if (variants.length && !variants.some(({ id, hidden }) => id === item.variantId && !hidden))
    return refuse('INVALID_ARGUMENT', 'Please select a variant.');
  const price = getVariantCurrentPrice(listing, item.variantId);
  if (price === undefined || price < 0) return refuse('FAILED_PRECONDITION', 'This item has no price yet.');
  return { ...place, listing, price };
};

/**
 * Refuses a quantity that is invalid or higher than the stock. Auctioned pieces are kept for the winners, unless the
 * host sends or gives them to somebody else.
 */
export const checkQuantity = (
  documents: Documents,
  { listing, sellerId, isOwnGift }: Offer,
  { listingId, variantId, quantity, sendItemId }: OrderedItem,
) => {
  if (!Number.isInteger(quantity) || quantity < 1)
    return refuse('INVALID_ARGUMENT', 'Please select the quantity to continue!');
  const auctioned = sendItemId || isOwnGift ? 0 : countAuctioned(documents, sellerId, listingId);
  const stock = Math.min(
    maxAvailableQuantity(listing, variantId) ?? Infinity,
    // The host chooses the winner's variant after the auction, so one piece of any variant must be left.
    (totalQuantity(listing) ?? Infinity) - auctioned,
  );
  if (stock >= quantity) return;
  if (stock <= 0) return soldOut();
  refuse('FAILED_PRECONDITION', `Only ${stock} left. Please choose fewer.`);
};

/** Enforces the seller's limit for one buyer, over all orders. Refunded items don't count. */
export const checkLimit = (
  documents: Documents,
  buyerId: string,
  { listing, sellerId }: Offer,
  { quantity, sendItemId }: OrderedItem,
) => {
  const limit = listing.maximumPurchaseQuantity;
  // The limit doesn't apply to items that the host has sent to this buyer, auctioned ones included.
  if (!limit || sendItemId) return;
  const earlier = listOrders(documents, {
    where: [
      ['buyerId', '==', buyerId],
      ['sellerId', '==', sellerId],
      ['listingId', '==', listing.id],
    ],
  });
  const bought = earlier.reduce((sum, order) => {
    const { refundedQuantity, cancelledQuantity } = getSingleOrderRefundQuantity(
      listRefunds(documents, order.id),
    );
    return sum + (order.quantity ?? 1) - refundedQuantity - cancelledQuantity;
  }, 0);
  if (bought + quantity > limit) refuse('FAILED_PRECONDITION', `You can buy ${limit} of this item at most.`);
};

interface Sold {
  sellerId: string;
  listingId: string;
  variantId?: string;
  quantity: number;
}

/** Takes sold items from the stock in every copy of the listing, as all copies sell the same product. */
export const takeFromStock = (
  documents: Documents,
  { sellerId, listingId, variantId, quantity: sold }: Sold,
) => {
  const less = (stock?: number | null) => (typeof stock === 'number' ? Math.max(0, stock - sold) : undefined);
  for (const { path, listing } of listingCopies(documents, sellerId, listingId)) {
    const variants = listing.variants?.map((variant) =>
      variant.id === variantId ? { ...variant, quantity: less(variant.quantity) } : variant,
    );
    documents.update(path, variants?.length ? { variants } : { quantity: less(listing.quantity) });
  }
};

export const returnToStock = (documents: Documents, sold: Sold) =>
  takeFromStock(documents, { ...sold, quantity: -sold.quantity });
