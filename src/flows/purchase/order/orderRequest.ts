import type { CreateOrderDtoV2 } from '@/api/models/orders';
import type { CreateTicketOrderRequestV2 } from '@/api/models/shows';
import { ShippingMode } from '@/domain/enums/shows';
import { fullDisplayName } from '@/domain/profile/fullDisplayName';
import type { CurrentShowOf } from '@/domain/show/CurrentShow';
import type { PurchaseContext } from '@/flows/purchase/context/PurchaseContext';

/** What Apple Pay gave for the payment. */
export interface ApplePayResult {
  type: 'stripe';
  nonce: string;
}
export interface BuyerName {
  firstName?: string;
  lastName?: string;
}
interface Circumstances {
  buyer: BuyerName | null | undefined;
  userAgent: string;
  utmParameters: Record<string, string>;
  applePayResult?: ApplePayResult;
}

const addressOf = ({ giftReceiver, activeShippingMode, pickupAddress, ...context }: PurchaseContext) => {
  // Who gets a gift says where to.
  if (giftReceiver) return undefined;
  if (activeShippingMode === ShippingMode.Pickup) return pickupAddress;
  if (context.listing.requireShipping && !context.shippingAddress)
    throw new Error('Missing shipping address');
  return context.shippingAddress;
};

/** What every order says, of a product or of a ticket. Fails on a checkout that is not complete. */
export const commonRequest = (
  context: PurchaseContext,
  { buyer, userAgent, utmParameters, applePayResult }: Circumstances,
) => {
  const { quantity, paymentMethod, activeShippingMode } = context;
  if (quantity <= 0) throw new Error('Missing quality');
  if (!paymentMethod) throw new Error('Missing payment method');
  return {
    shippingAddress: addressOf(context),
    buyerName: fullDisplayName(buyer ?? { firstName: '', lastName: '' }),
    userAgent,
    paymentType: paymentMethod.type === 'applePay' ? 'applepay' : 'credit',
    stripeApplePayNonce: applePayResult?.nonce,
    stripePaymentMethodId:
      (paymentMethod.type === 'creditCard' && paymentMethod.card.stripePaymentMethodId) || undefined,
    shippingMethod: activeShippingMode === ShippingMode.Pickup ? 'pickup' : undefined,
    utmParameters: Object.keys(utmParameters).length ? utmParameters : undefined,
  } satisfies CreateTicketOrderRequestV2;
};

/** What an order of a product says of it, wherever it is sold. */
export const productRequest = (context: PurchaseContext) => {
  const { listing, variantId, coupons, quantity, pickupAddress, giftReceiver, sendAsGiftMsg } = context;
  return {
    listingId: listing.id,
    variantId,
    useBonus: false,
    redeemedCouponIds: coupons.map(({ id }) => id),
    quantity,
    pickupAddress,
    recipientId: giftReceiver?.id,
    giftPackage: {
      isGiftPackage: sendAsGiftMsg !== undefined && context.activeShippingMode === ShippingMode.Shipping,
      giftMessage: sendAsGiftMsg,
    },
  } satisfies Partial<CreateOrderDtoV2>;
};

/** A storefront's buyer may come from the reply that the store's assistant has left under a post. */
export const replyLinkSource = (
  { store }: CurrentShowOf<'seller'>,
  utm: Record<string, string | undefined>,
): CreateOrderDtoV2['source'] => {
  const { utm_campaign, utm_content } = utm;
  const isReply = utm.utm_medium === 'social' && utm.utm_source === 'instagram';
  const isOfProduct = utm_content === 'product' && utm.utm_listing_id;
  const isOfClip = utm_content === 'kesclip' && utm.utm_video_id;
  return isReply && utm_campaign && (isOfProduct || isOfClip)
    ? { type: 'ROVANTA', storeId: store.id, postLinkId: utm_campaign }
    : undefined;
};
