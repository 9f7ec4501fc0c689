import type { WordOf } from './WordOf';

export const RedeemStatus = {
  Redeemed: 'redeemed',
  Redeemable: 'redeemable',
  Nonredeemable: 'nonredeemable',
} as const;
export type RedeemStatus = WordOf<typeof RedeemStatus>;
export {
  RedeemStatus as AvailableCouponDtoRedeemStatusEnum,
  RedeemStatus as CouponDetailDtoRedeemStatusEnum,
};

export const CouponProvider = { SellerProvide: 'sellerProvide', KestrixProvide: 'kestrixProvide' } as const;
export type CouponProvider = WordOf<typeof CouponProvider>;
export {
  CouponProvider as CouponItemCouponCreateMethodEnum,
  CouponProvider as CouponItemWithIdCouponCreateMethodEnum,
};

export const CouponType = {
  DiscountPercent: 'discountPercent',
  DiscountAmount: 'discountAmount',
  FreeShipping: 'freeShipping',
} as const;
export type CouponType = WordOf<typeof CouponType>;
export {
  CouponType as CouponItemTypeEnum,
  CouponType as CouponItemWithIdTypeEnum,
  CouponType as CreateCouponByAdminDtoTypeEnum,
  CouponType as OrderItemPriceComponentsCouponItemTypeEnum,
};

export const CouponScope = { OrderGroup: 'OrderGroup', ChildOrder: 'ChildOrder' } as const;
export type CouponScope = WordOf<typeof CouponScope>;
export {
  CouponScope as CouponItemApplicableOrderTypeEnum,
  CouponScope as CouponItemWithIdApplicableOrderTypeEnum,
  CouponScope as CreateCouponByAdminDtoApplicableOrderTypeEnum,
  CouponScope as CreateCouponBySellerDtoApplicableOrderTypeEnum,
  CouponScope as EditCouponByAdminDtoApplicableOrderTypeEnum,
  CouponScope as EditCouponBySellerDtoApplicableOrderTypeEnum,
};

export const CreateCouponBySellerDtoTypeEnum = {
  DiscountPercent: 'discountPercent',
  DiscountAmount: 'discountAmount',
} as const;
export type CreateCouponBySellerDtoTypeEnum = WordOf<typeof CreateCouponBySellerDtoTypeEnum>;

export const OrderItemPriceComponentsCouponItemDiscountPublisherEnum = {
  Kestrix: 'kestrix',
  Seller: 'seller',
} as const;
export type OrderItemPriceComponentsCouponItemDiscountPublisherEnum = WordOf<
  typeof OrderItemPriceComponentsCouponItemDiscountPublisherEnum
>;

export const PreviewOrderAvailableCouponsDtoSelectStatusEnum = {
  Selected: 'selected',
  Selectable: 'selectable',
  Unselectable: 'unselectable',
} as const;
export type PreviewOrderAvailableCouponsDtoSelectStatusEnum = WordOf<
  typeof PreviewOrderAvailableCouponsDtoSelectStatusEnum
>;

export const RedeemedCouponFilter = {
  Any: 'any',
  Code: 'code',
  SellerName: 'sellerName',
  SellerId: 'sellerId',
  BuyerName: 'buyerName',
  BuyerId: 'buyerId',
} as const;
export type RedeemedCouponFilter = WordOf<typeof RedeemedCouponFilter>;
export { RedeemedCouponFilter as SearchApiControllerSearchRedeemedCouponsFilterByEnum };
