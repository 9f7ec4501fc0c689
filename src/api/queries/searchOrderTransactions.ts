export { SortOrder as SearchApiControllerSearchOrderTransactionsOrderEnum } from './SortOrder';

export const SearchApiControllerSearchOrderTransactionsTypeEnum = {
  Sale: 'sale',
  RefundBraintree: 'refundBraintree',
  ShippingFee: 'shippingFee',
  RefundShippingFee: 'refundShippingFee',
  Bonus: 'bonus',
  RefundBonus: 'refundBonus',
  ProductCoupon: 'productCoupon',
  RefundProductCoupon: 'refundProductCoupon',
} as const;
export type SearchApiControllerSearchOrderTransactionsTypeEnum =
  (typeof SearchApiControllerSearchOrderTransactionsTypeEnum)[keyof typeof SearchApiControllerSearchOrderTransactionsTypeEnum];

export const SearchApiControllerSearchOrderTransactionsStatusEnum = {
  Pending: 'pending',
  Completed: 'completed',
  Canceled: 'canceled',
} as const;
export type SearchApiControllerSearchOrderTransactionsStatusEnum =
  (typeof SearchApiControllerSearchOrderTransactionsStatusEnum)[keyof typeof SearchApiControllerSearchOrderTransactionsStatusEnum];

export const SearchApiControllerSearchOrderTransactionsSortByEnum = {
  CreatedAt: 'createdAt',
  UpdatedAt: 'updatedAt',
  Amount: 'amount',
  FromBraintree: 'fromBraintree',
} as const;
export type SearchApiControllerSearchOrderTransactionsSortByEnum =
  (typeof SearchApiControllerSearchOrderTransactionsSortByEnum)[keyof typeof SearchApiControllerSearchOrderTransactionsSortByEnum];
