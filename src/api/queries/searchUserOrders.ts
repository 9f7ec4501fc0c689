export { SortOrder as SearchApiControllerSearchUserOrdersOrderEnum } from './SortOrder';

export const SearchApiControllerSearchUserOrdersGroupStatusEnum = {
  Master: 'master',
  Customer: 'customer',
} as const;
export type SearchApiControllerSearchUserOrdersGroupStatusEnum =
  (typeof SearchApiControllerSearchUserOrdersGroupStatusEnum)[keyof typeof SearchApiControllerSearchUserOrdersGroupStatusEnum];

export const SearchApiControllerSearchUserOrdersSortByEnum = {
  CreatedAt: 'createdAt',
} as const;
export type SearchApiControllerSearchUserOrdersSortByEnum =
  (typeof SearchApiControllerSearchUserOrdersSortByEnum)[keyof typeof SearchApiControllerSearchUserOrdersSortByEnum];
