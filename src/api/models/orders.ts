/*
 * Covers an order from preview to refund. A preview and a create request share the same item
 * fields, and the preview answers with fees, tax, coupons and a total before the order is placed.
 * Later the order's detail gives amounts for the customer, the refund and the seller's revenue,
 * while refund records break down each refund. Where an amount group is optional, its absence is
 * different from an amount of zero.
 */
import type { PreviewOrderAvailableCouponsDtoSelectStatusEnum } from '@/api/enums/coupons';
import type { ListingRefundStatus } from '@/api/enums/orderStatuses';
import type { PaymentType } from '@/api/enums/payments';
import type { ProcessingFeePayer, RefundType } from '@/api/enums/refunds';
import type {
  PreviewOrderResponseKestrixShippingFeeSourceEnum,
  PreviewOrderResponseShipmentGroupStatusEnum,
} from '@/api/enums/shipments';
import type { RequestedShippingMethod, ShippingMethod } from '@/api/enums/shippingMethods';
import type { ShowReference } from './discovery';
import type { CouponItem } from './money';
import type { AddressItem, OrderItem, PickupAddress, WireDate } from './records';

/**
 * Tells where the buyer found the item. `type` selects the ids that go with it: 'STORE' needs
 * `storeId` and may add a live stream, while 'SHOP' has no id. 'SEND_ITEM' holds a second
 * `source`, which is a plain show reference and not another `OrderSource`, so sources can't nest
 * further.
 */
export type OrderSource =
  | { type: 'LIVE_STREAM' | 'REPLAY' | 'TWO_WAY_STREAM'; liveStreamId: string }
  | { type: 'UPCOMING_SHOW'; upcomingShowId: string }
  | { type: 'STORE'; storeId: string; liveStreamId?: string }
  | { type: 'REFERRAL_GIFTING'; sentReferralGiftId: string }
  | { type: 'SEND_ITEM'; sendItemId: string; source: ShowReference }
  | { type: 'SHOP' | 'TOP_PRODUCTS' }
  | { type: 'ROVANTA'; storeId: string; postLinkId: string };

/**
 * The part that a preview and an order have in common. A field added here reaches both requests,
 * which helps keep the previewed order the same as the one that is placed.
 */
interface OrderedItem {
  sellerId: string;
  listingId: string;
  variantId?: string;
  quantity: number;
  /**
   * A show's id can be given here and also in the separate fields below. The types don't tie the
   * two together, so code that fills both has to keep them equal.
   */
  source?: OrderSource;
  liveStreamId?: string;
  upcomingShowId?: string;
  sendItemId?: string;
  /**
   * Ids of the user's claims, as in `HeldCoupon.redeemedCouponId`, and not the ids of the coupons
   * themselves.
   */
  redeemedCouponIds?: string[];
  /** Absent for a gift; the pickup address when the buyer picks the order up. */
  shippingAddress?: AddressItem;
  pickupAddress?: PickupAddress;
  /** The receiver of a gift. */
  recipientId?: string;
}
export interface PreviewOrderDto extends OrderedItem {
  shippingMethod?: RequestedShippingMethod;
}
/**
 * Adds the buyer, the payment and the request id to the item. The Stripe fields are both optional
 * in the type, so the compiler doesn't check that they fit `paymentType`.
 */
export interface CreateOrderDtoV2 extends OrderedItem {
  buyerName: string;
  userAgent: string;
  /** Prevents duplicate orders: repeat the id only to retry a request that got no response. */
  requestTrackingID: string;
  paymentType: PaymentType;
  stripeApplePayNonce?: string;
  stripePaymentMethodId?: string;
  shippingMethod?: RequestedShippingMethod;
  utmParameters?: Record<string, string>;
  useBonus?: boolean;
  giftPackage?: { isGiftPackage: boolean; giftMessage?: string };
  sentReferralGiftId?: string;
}

export interface OrderPreview {
  shippingFee: number;
  couponDiscountProductAmount: number;
  couponDiscountShippingFeeAmount: number;
  salesTaxAmount: number;
  total: number;
  /**
   * Can be null as well as missing; handle both before going through the coupons.
   */
  availableCoupons?: PreviewedCoupon[] | null;
  shipmentShippingMethod?: ShippingMethod;
  shipmentGroupStatus?: PreviewOrderResponseShipmentGroupStatusEnum;
  kestrixShippingFeeSource?: PreviewOrderResponseKestrixShippingFeeSourceEnum;
  masterOrderId?: string;
  openboxCloseTime?: WireDate;
  /**
   * The three fields come together: when the group is present, none of them may be missing.
   */
  dropshipAmounts?: {
    freeShippingThreshold: number;
    qualifiedFreeShipping: boolean;
    freeShippingDiff: number;
  };
}
export interface PreviewedCoupon {
  selectStatus: PreviewOrderAvailableCouponsDtoSelectStatusEnum;
  coupon: CouponItem;
  /**
   * Missing when there is no claim to refer to. An order takes claim ids, so `couponId` can't
   * stand in for this one.
   */
  redeemedCouponId?: string;
  couponId: string;
}

export interface OrderDetail {
  /**
   * One entry for each ordered item, with its own list of refund states, since several can apply
   * to one entry. The whole group has a single state in `orderGroupRefundStatus`.
   */
  enrichOrders: { order: OrderItem; quantity: number; refundStatus: ListingRefundStatus[] }[];
  orderGroupRefundStatus?: ListingRefundStatus;
  /**
   * The three groups are independent and optional. Test the group before reading an amount,
   * because a missing `refund` is not a refund of zero.
   */
  summaryPrice: {
    isLegacyOrder?: boolean;
    customer?: {
      listingDiscountedSubTotal: number;
      shippingFee: number;
      salesTaxAmount: number;
      couponDiscountAmount: number;
      totalAmount: number;
    };
    refund?: {
      listingDiscountedSubTotal: number;
      shipmentDiscountedShippingFee: number;
      salesTaxAmount: number;
      subtotal: number;
    };
    /**
     * Only `subtotal` is certain here. `original` and `adjustment` keep the amounts of the sale
     * apart from later changes, and their field names differ: `commissionFee` in one is
     * `returnedCommissionFee` in the other.
     */
    revenue?: {
      subtotal: number;
      original?: {
        listingDiscountedSubTotal: number;
        salesTaxAmount: number;
        shipmentDiscountedShippingFee: number;
        commissionFee: number;
        gatewayProcessingFee: number;
        total: number;
      };
      adjustment?: {
        listingDiscountedSubTotal: number;
        couponAmount: number;
        shipmentDiscountedShippingFee: number;
        salesTaxAmount: number;
        returnGatewayProcessingFee: number;
        returnedCommissionFee: number;
        totalAdjustment: number;
      };
    };
  };
}

/** A refund to the buyer, and what it cost the seller. Cancellations are refunds too. */
export interface RefundItem {
  id: string;
  createdAt: WireDate;
  types: RefundType[];
  reason?: string;
  shouldRestock?: boolean;
  listingSnapshot: {
    name?: string;
    defaultImage?: string;
    variants?: { id: string; name?: string }[] | null;
  };
  /**
   * May be null or missing, and so may the snapshot's `variants`. Code that looks up the variant's
   * name must cope with either.
   */
  variantId?: string | null;
  detail: {
    subtotal: number;
    listingQuantity?: number;
    listingDiscountedSubTotal?: number;
    shipmentDiscountedShippingFee?: number;
    salesTaxAmount?: number;
    processingFeePayer?: ProcessingFeePayer;
  };
  /**
   * The seller's side of the refund, kept apart from the buyer's amounts in `detail`. Names
   * starting with `deduct` are taken from the seller and names starting with `return` are given
   * back, so the two kinds must not be added up with one sign.
   */
  sellerAmountDistribution: {
    deductShippingFee?: number;
    deductItemCouponAmount: number;
    returnCommissionFee: number;
    returnGatewayProcessingFee: number;
    deductSellerGotWithdrawableAmount: number;
  };
}
export interface OrderRefundRecord {
  refund: RefundItem;
  /** How many units the refund covers. */
  currentQuantity?: number;
}

export interface TrackingRecord {
  isRemoved?: boolean;
  trackingNumber?: string;
  trackingUrlProvider?: string;
}
