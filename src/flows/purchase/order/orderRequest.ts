import type { CreateOrderDtoV2 } from '@/api/models/orders';
import type { CreateTicketOrderRequestV2 } from '@/api/models/shows';
import { ShippingMode } from '@/domain/enums/shows';
import { fullDisplayName } from '@/domain/profile/fullDisplayName';
import type { CurrentShowOf } from '@/domain/show/CurrentShow';
import type { PurchaseContext } from '@/flows/purchase/context/PurchaseContext';

/** The payment token that comes from Apple Pay. */
export interface ApplePayPayment {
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
  applePayResult?: ApplePayPayment;
}

const addressOf = ({ giftReceiver, activeShippingMode, pickupAddress, ...context }: PurchaseContext) => {
  // The receiver of a gift provides the address.
  if (giftReceiver) return undefined;
  if (activeShippingMode === ShippingMode.Pickup) return pickupAddress;
  if (context.listing.requireShipping && !context.shippingAddress)
    throw new Error('Missing shipping address');
  return context.shippingAddress;
};

/** The fields that orders of products and of tickets share. Throws if the checkout isn't complete. */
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

/** The fields that orders of products share, wherever the product is sold. */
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

/**
 * The order's source if the buyer followed the link in an automatic reply to a comment on a social post, else
 * undefined.
 */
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
