import type { CouponProvider, CouponScope, CouponType, RedeemStatus } from '@/api/enums/coupons';
import type { PaymentType } from '@/api/enums/payments';
import type { OpenRecord } from '@/api/operation';
import type { ShowReference } from './discovery';
import type { AddressItem, WireDate } from './records';

interface CardRequest {
  /** The name on the card. */
  name: string;
  billingAddress: BillingAddress;
  /** The token that Stripe returned for the card's details. */
  stripeToken: string;
}
export type BillingAddress = Omit<AddressItem, 'primaryPhone' | 'email'> & Partial<AddressItem>;
export interface AddPaymentMethodRequestV2 extends CardRequest {
  nonce?: string;
}
export type UpdatePaymentMethodProviderRequest = CardRequest;

export interface CouponItem extends OpenRecord {
  type: CouponType;
  code?: string;
  enabled?: boolean;
  /** Unless this is set, `quantity` is ignored. */
  quantityLimit?: boolean;
  quantity?: number;
  redeemedQuantity?: number;
  startedAt?: WireDate;
  expiredAt?: WireDate;
  createdAt?: WireDate;
  storeIds?: string[];
  liveStreamIds?: string[];
  sellerGroupIds?: string[];
  userGroupIds?: string[];
  couponCreateMethod?: CouponProvider;
  onlyNewUser?: boolean;
  onlyPurchasedUser?: boolean;
  onlyFollower?: boolean;
  oncePerStore?: boolean;
  onlyNewUserPerStore?: boolean;
  onlyReactivatedUser?: boolean;
  name?: string;
  description?: string;
  imageUrl?: string;
  pagUrl?: string;
  discountAmount?: number;
  minimalPurchase?: number;
  discountPercent?: number;
  maximumDiscount?: number;
  excludedDropshipPartnerIds?: string[];
  applicableOrderType?: CouponScope;
}
/** A coupon that the user has claimed. */
export interface HeldCoupon {
  redeemedCouponId: string;
  couponId: string;
  redeemedQuantity?: number;
  usedAt?: WireDate;
  coupon: CouponItem;
}
/** A coupon of one seller, and whether the user can claim it. */
export interface OfferedCoupon {
  couponId: string;
  coupon: CouponItem;
  redeemStatus: RedeemStatus;
  /** Why it can't be claimed. */
  reason?: string;
  redeemedCouponId?: string;
}

export interface CreateTippingOrderDto {
  tipId: string;
  source: ShowReference;
  paymentType: PaymentType;
  /** Missing for older cards. */
  paymentMethodId?: string;
  tipperId: string;
  recipientId: string;
  total: number;
}
export interface CreateWithdrawDto {
  withdrawableAmount: number;
  userAgent: string;
  note?: string;
}
export interface WithdrawTransaction extends Partial<CreateWithdrawDto> {
  id: string;
}
