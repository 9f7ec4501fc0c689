export { SortOrder as SearchApiControllerSearchMyStoreListingsOrderEnum } from './SortOrder';

export const SearchApiControllerSearchMyStoreListingsStatusEnum = {
  Active: 'active',
  Archived: 'archived',
} as const;
export type SearchApiControllerSearchMyStoreListingsStatusEnum =
  (typeof SearchApiControllerSearchMyStoreListingsStatusEnum)[keyof typeof SearchApiControllerSearchMyStoreListingsStatusEnum];

export const SearchApiControllerSearchMyStoreListingsSortByEnum = {
  Id: 'id',
  Name: 'name',
  CreatedAt: 'createdAt',
  Quantity: 'quantity',
  Price: 'price',
  DiscountPrice: 'discountPrice',
  ShippingFee: 'shippingFee',
} as const;
export type SearchApiControllerSearchMyStoreListingsSortByEnum =
  (typeof SearchApiControllerSearchMyStoreListingsSortByEnum)[keyof typeof SearchApiControllerSearchMyStoreListingsSortByEnum];

export const SearchApiControllerSearchMyStoreListingsTagsFilterOperatorEnum = {
  ContainsAny: 'CONTAINS_ANY',
  ContainsAll: 'CONTAINS_ALL',
  NotContainsAny: 'NOT_CONTAINS_ANY',
  NotContainsAll: 'NOT_CONTAINS_ALL',
} as const;
export type SearchApiControllerSearchMyStoreListingsTagsFilterOperatorEnum =
  (typeof SearchApiControllerSearchMyStoreListingsTagsFilterOperatorEnum)[keyof typeof SearchApiControllerSearchMyStoreListingsTagsFilterOperatorEnum];
