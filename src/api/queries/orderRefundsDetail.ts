export { SortOrder as OrderApiControllerOrderRefundsDetailSortOrderEnum } from './SortOrder';

export const OrderApiControllerOrderRefundsDetailTypeEnum = {
  Refund: 'refund',
  Cancel: 'cancel',
} as const;
export type OrderApiControllerOrderRefundsDetailTypeEnum =
  (typeof OrderApiControllerOrderRefundsDetailTypeEnum)[keyof typeof OrderApiControllerOrderRefundsDetailTypeEnum];
