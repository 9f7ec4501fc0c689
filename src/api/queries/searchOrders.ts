export { SortOrder as SearchApiControllerSearchOrdersOrderEnum } from './SortOrder';

export const SearchApiControllerSearchOrdersStatusEnum = {
  Created: 'created',
  Completed: 'completed',
  Canceled: 'canceled',
} as const;
export type SearchApiControllerSearchOrdersStatusEnum =
  (typeof SearchApiControllerSearchOrdersStatusEnum)[keyof typeof SearchApiControllerSearchOrdersStatusEnum];

export const SearchApiControllerSearchOrdersOrderGroupStatusEnum = {
  Open: 'open',
  Processing: 'processing',
  Fulfilling: 'fulfilling',
  Completed: 'completed',
  Canceled: 'canceled',
} as const;
export type SearchApiControllerSearchOrdersOrderGroupStatusEnum =
  (typeof SearchApiControllerSearchOrdersOrderGroupStatusEnum)[keyof typeof SearchApiControllerSearchOrdersOrderGroupStatusEnum];

export const SearchApiControllerSearchOrdersPickupStatusEnum = {
  Open: 'open',
  New: 'new',
  Processing: 'processing',
  Pending: 'pending',
  Packed: 'packed',
  Completed: 'completed',
  Canceled: 'canceled',
} as const;
export type SearchApiControllerSearchOrdersPickupStatusEnum =
  (typeof SearchApiControllerSearchOrdersPickupStatusEnum)[keyof typeof SearchApiControllerSearchOrdersPickupStatusEnum];

export const SearchApiControllerSearchOrdersGroupStatusEnum = {
  Master: 'master',
  Customer: 'customer',
} as const;
export type SearchApiControllerSearchOrdersGroupStatusEnum =
  (typeof SearchApiControllerSearchOrdersGroupStatusEnum)[keyof typeof SearchApiControllerSearchOrdersGroupStatusEnum];

export const SearchApiControllerSearchOrdersShippingMethodEnum = {
  DropshipSupplierProvide: 'dropshipSupplierProvide',
  SellerProvide: 'sellerProvide',
  KestrixProvide: 'kestrixProvide',
  Pickup: 'pickup',
} as const;
export type SearchApiControllerSearchOrdersShippingMethodEnum =
  (typeof SearchApiControllerSearchOrdersShippingMethodEnum)[keyof typeof SearchApiControllerSearchOrdersShippingMethodEnum];

export const SearchApiControllerSearchOrdersBuyerUserTypeEnum = {
  Guest: 'guest',
  Normal: 'normal',
  Seller: 'seller',
  VerifiedSeller: 'verifiedSeller',
} as const;
export type SearchApiControllerSearchOrdersBuyerUserTypeEnum =
  (typeof SearchApiControllerSearchOrdersBuyerUserTypeEnum)[keyof typeof SearchApiControllerSearchOrdersBuyerUserTypeEnum];

export const SearchApiControllerSearchOrdersFilterByEnum = {
  SellerFirstName: 'seller.firstName',
  SellerLastName: 'seller.lastName',
  SellerEmail: 'seller.email',
  BuyerFirstName: 'buyer.firstName',
  BuyerLastName: 'buyer.lastName',
  BuyerEmail: 'buyer.email',
} as const;
export type SearchApiControllerSearchOrdersFilterByEnum =
  (typeof SearchApiControllerSearchOrdersFilterByEnum)[keyof typeof SearchApiControllerSearchOrdersFilterByEnum];

export const SearchApiControllerSearchOrdersGiftingStatusEnum = {
  Pending: 'PENDING',
  Accepted: 'ACCEPTED',
  Rejected: 'REJECTED',
} as const;
export type SearchApiControllerSearchOrdersGiftingStatusEnum =
  (typeof SearchApiControllerSearchOrdersGiftingStatusEnum)[keyof typeof SearchApiControllerSearchOrdersGiftingStatusEnum];

export const SearchApiControllerSearchOrdersSourceTypeEnum = {
  UpcomingShow: 'UPCOMING_SHOW',
  LiveStream: 'LIVE_STREAM',
  Store: 'STORE',
  TwoWayStream: 'TWO_WAY_STREAM',
  ReferralGifting: 'REFERRAL_GIFTING',
  SendItem: 'SEND_ITEM',
  TopProducts: 'TOP_PRODUCTS',
  Shop: 'SHOP',
  Replay: 'REPLAY',
  Rovanta: 'ROVANTA',
} as const;
export type SearchApiControllerSearchOrdersSourceTypeEnum =
  (typeof SearchApiControllerSearchOrdersSourceTypeEnum)[keyof typeof SearchApiControllerSearchOrdersSourceTypeEnum];

export const SearchApiControllerSearchOrdersShipmentOriginalParcelSourceEnum = {
  Default: 'DEFAULT',
  ShowEvent: 'SHOW_EVENT',
} as const;
export type SearchApiControllerSearchOrdersShipmentOriginalParcelSourceEnum =
  (typeof SearchApiControllerSearchOrdersShipmentOriginalParcelSourceEnum)[keyof typeof SearchApiControllerSearchOrdersShipmentOriginalParcelSourceEnum];

export const SearchApiControllerSearchOrdersRefundWholenessEnum = {
  None: 'NONE',
  Legacy: 'LEGACY',
  Partial: 'PARTIAL',
  Full: 'FULL',
} as const;
export type SearchApiControllerSearchOrdersRefundWholenessEnum =
  (typeof SearchApiControllerSearchOrdersRefundWholenessEnum)[keyof typeof SearchApiControllerSearchOrdersRefundWholenessEnum];

export const SearchApiControllerSearchOrdersSortByEnum = {
  BuyerFullName: 'buyerFullName',
  OrderNumber: 'orderNumber',
  Total: 'total',
  CreatedAt: 'createdAt',
  UpdatedAt: 'updatedAt',
  Bonus: 'bonus',
  ShippingFee: 'shippingFee',
  PickupStatus: 'pickupStatus',
} as const;
export type SearchApiControllerSearchOrdersSortByEnum =
  (typeof SearchApiControllerSearchOrdersSortByEnum)[keyof typeof SearchApiControllerSearchOrdersSortByEnum];
