import { listingCopies } from '@backend/handlers/stores/listingCopies';
import type { Documents } from '@backend/market';
import { errorInfo, refuse } from '@backend/rest/refusal';
import { ErrorReasons } from '@/api/errors';
import type { CreateOrderDtoV2, PreviewOrderDto } from '@/api/models/orders';
import { getVariantCurrentPrice } from '@/domain/listing/getVariantCurrentPrice';
import type { Listing } from '@/domain/listing/Listing';
import { maxAvailableQuantity } from '@/domain/listing/listingStock';
import { getSingleOrderRefundQuantity } from '@/domain/order/orderRefunds';
import { readField } from '@/wire/documents';
import type { Fields } from '@/wire/values';
import { listOrders, listRefunds } from './storedOrders';

/** What the buyer asks for, in the words that preview and order share. */
export type OrderedItem = PreviewOrderDto | CreateOrderDtoV2;

/** One listing where it is sold, as the market knows it. */
export interface Offer {
  sellerId: string;
  listing: Listing;
  price: number;
  /** The show on air, or its replay, that sells it; storefronts have none. */
  liveStream?: Fields;
  liveStreamId?: string;
  /** The host pays it. */
  isShippingFree?: boolean;
  /** From the seller to somebody else: there is nothing to pay. */
  isOwnGift?: boolean;
}

const soldOut = () =>
  refuse(
    'FAILED_PRECONDITION',
    'This item is popular and has just sold out.',
    errorInfo(ErrorReasons.INVENTORY_SOLD_OUT),
  );

const replayOf = ({ source }: OrderedItem) => (source?.type === 'REPLAY' ? source.liveStreamId : undefined);

/** The seller is the show's own, whatever the request says. */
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
  const { variants = [] } = listing;
  if (variants.length && !variants.some(({ id, hidden }) => id === item.variantId && !hidden))
    return refuse('INVALID_ARGUMENT', 'Please select a variant.');
  const price = getVariantCurrentPrice(listing, item.variantId);
  if (price === undefined || price < 0) return refuse('FAILED_PRECONDITION', 'This item has no price yet.');
  return { ...place, listing, price };
};

/** Refuses what can't be sold in this number. */
export const checkQuantity = ({ listing }: Offer, { variantId, quantity }: OrderedItem) => {
  if (!Number.isInteger(quantity) || quantity < 1)
    return refuse('INVALID_ARGUMENT', 'Please select the quantity to continue!');
  const stock = maxAvailableQuantity(listing, variantId);
  if (stock === undefined || stock >= quantity) return;
  if (stock <= 0) return soldOut();
  refuse('FAILED_PRECONDITION', `Only ${stock} left. Please choose fewer.`);
};

/** The seller may limit what one buyer gets, over all orders. What was paid back counts no more. */
export const checkLimit = (
  documents: Documents,
  buyerId: string,
  { listing, sellerId }: Offer,
  { quantity, sendItemId }: OrderedItem,
) => {
  const limit = listing.maximumPurchaseQuantity;
  // What a host has sent, or auctioned, is the host's own decision.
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

/** One product has one stock: what is sold goes from every copy of its listing. */
export const takeFromStock = (
  documents: Documents,
  { sellerId, listingId, variantId, quantity: sold }: Sold,
) => {
  const less = (stock: number | undefined) => (stock === undefined ? undefined : Math.max(0, stock - sold));
  for (const { path, listing } of listingCopies(documents, sellerId, listingId)) {
    const variants = listing.variants?.map((variant) =>
      variant.id === variantId ? { ...variant, quantity: less(variant.quantity) } : variant,
    );
    documents.update(path, variants?.length ? { variants } : { quantity: less(listing.quantity) });
  }
};

export const returnToStock = (documents: Documents, sold: Sold) =>
  takeFromStock(documents, { ...sold, quantity: -sold.quantity });
