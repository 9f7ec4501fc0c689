export { SortOrder as SearchApiControllerSearchSellerIncentivePayoutsOrderEnum } from './SortOrder';

export const SearchApiControllerSearchSellerIncentivePayoutsStatusEnum = {
  Pending: 'Pending',
  Processed: 'Processed',
  Completed: 'Completed',
  Failed: 'Failed',
} as const;
export type SearchApiControllerSearchSellerIncentivePayoutsStatusEnum =
  (typeof SearchApiControllerSearchSellerIncentivePayoutsStatusEnum)[keyof typeof SearchApiControllerSearchSellerIncentivePayoutsStatusEnum];

export const SearchApiControllerSearchSellerIncentivePayoutsSortByEnum = {
  Id: 'id',
  CreatedAt: 'createdAt',
  CreatorName: 'creatorName',
  StoreName: 'storeName',
} as const;
export type SearchApiControllerSearchSellerIncentivePayoutsSortByEnum =
  (typeof SearchApiControllerSearchSellerIncentivePayoutsSortByEnum)[keyof typeof SearchApiControllerSearchSellerIncentivePayoutsSortByEnum];
