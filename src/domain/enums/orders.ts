/*
 * Collects the words for orders, refunds, address changes and reminders. Those that the API
 * defines are passed on, some under a domain name, while the last two sets are literals kept here.
 */
import { RefundType as WireRefundType } from '@/api/enums/refunds';
import type { WordOf } from '@/api/enums/WordOf';

export { CouponType } from '@/api/enums/coupons';
export { OrderSourceType as CreateOrderSourceType } from '@/api/enums/orderSources';
export { OrderGroupStatus, OrderStatus, PickupStatus as OrderPickupStatus } from '@/api/enums/orderStatuses';
export { ProcessingFeePayer } from '@/api/enums/refunds';

export const RefundType = {
  ALL: WireRefundType.All,
  SHIPPING_FEE: WireRefundType.ShippingFee,
  LISTING: WireRefundType.Listing,
  CUSTOM_AMOUNT: WireRefundType.CustomAmount,
  CANCEL: WireRefundType.Cancel,
  CANCEL_LISTING: WireRefundType.CancelListing,
} as const;
export type RefundType = WordOf<typeof RefundType>;

/**
 * The values are capitalised words, unlike the upper-case ones of `ReminderType`, so 'PENDING'
 * would not match.
 */
export const OrderAddressChangeRequest = {
  Pending: 'Pending',
  Approved: 'Approved',
  Rejected: 'Rejected',
  Canceled: 'Canceled',
} as const;
export type OrderAddressChangeRequest = WordOf<typeof OrderAddressChangeRequest>;

/**
 * `GiftCreated` holds 'GIFT_CREATED': the key is for code, the value for data.
 */
export const ReminderType = {
  GiftRecipientAddressRequired: 'GIFT_RECIPIENT_ADDRESS_REQUIRED',
  GiftCreated: 'GIFT_CREATED',
  GiftRejected: 'GIFT_REJECTED',
} as const;
export type ReminderType = WordOf<typeof ReminderType>;
