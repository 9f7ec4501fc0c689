export { SortOrder as SearchApiControllerSearchRedeemedCouponsOrderEnum } from './SortOrder';

export const SearchApiControllerSearchRedeemedCouponsFilterByEnum = {
  Any: 'any',
  Code: 'code',
  SellerName: 'sellerName',
  SellerId: 'sellerId',
  BuyerName: 'buyerName',
  BuyerId: 'buyerId',
} as const;
export type SearchApiControllerSearchRedeemedCouponsFilterByEnum =
  (typeof SearchApiControllerSearchRedeemedCouponsFilterByEnum)[keyof typeof SearchApiControllerSearchRedeemedCouponsFilterByEnum];

export const SearchApiControllerSearchRedeemedCouponsSortByEnum = {
  UsedAt: 'usedAt',
  ExpiredAt: 'expiredAt',
  StartedAt: 'startedAt',
  CreatedAt: 'createdAt',
} as const;
export type SearchApiControllerSearchRedeemedCouponsSortByEnum =
  (typeof SearchApiControllerSearchRedeemedCouponsSortByEnum)[keyof typeof SearchApiControllerSearchRedeemedCouponsSortByEnum];
