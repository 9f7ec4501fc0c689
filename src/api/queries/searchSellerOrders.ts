export { SortOrder as SearchApiControllerSearchSellerOrdersOrderEnum } from './SortOrder';

export const SearchApiControllerSearchSellerOrdersGroupStatusEnum = {
  Master: 'master',
  Customer: 'customer',
} as const;
export type SearchApiControllerSearchSellerOrdersGroupStatusEnum =
  (typeof SearchApiControllerSearchSellerOrdersGroupStatusEnum)[keyof typeof SearchApiControllerSearchSellerOrdersGroupStatusEnum];

export const SearchApiControllerSearchSellerOrdersSortByEnum = {
  CreatedAt: 'createdAt',
} as const;
export type SearchApiControllerSearchSellerOrdersSortByEnum =
  (typeof SearchApiControllerSearchSellerOrdersSortByEnum)[keyof typeof SearchApiControllerSearchSellerOrdersSortByEnum];
