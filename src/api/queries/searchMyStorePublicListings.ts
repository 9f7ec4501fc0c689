export { SortOrder as SearchApiControllerSearchMyStorePublicListingsOrderEnum } from './SortOrder';

export const SearchApiControllerSearchMyStorePublicListingsStatusEnum = {
  Active: 'active',
  Archived: 'archived',
} as const;
export type SearchApiControllerSearchMyStorePublicListingsStatusEnum =
  (typeof SearchApiControllerSearchMyStorePublicListingsStatusEnum)[keyof typeof SearchApiControllerSearchMyStorePublicListingsStatusEnum];

export const SearchApiControllerSearchMyStorePublicListingsSortByEnum = {
  Id: 'id',
  Name: 'name',
  CreatedAt: 'createdAt',
  Quantity: 'quantity',
  Price: 'price',
  DiscountPrice: 'discountPrice',
  ShippingFee: 'shippingFee',
  SoldQuantityLast7Days: 'soldQuantityLast7Days',
  StoreFrontNameKeyword: 'storeFrontName.keyword',
} as const;
export type SearchApiControllerSearchMyStorePublicListingsSortByEnum =
  (typeof SearchApiControllerSearchMyStorePublicListingsSortByEnum)[keyof typeof SearchApiControllerSearchMyStorePublicListingsSortByEnum];

export const SearchApiControllerSearchMyStorePublicListingsTagsFilterOperatorEnum = {
  ContainsAny: 'CONTAINS_ANY',
  ContainsAll: 'CONTAINS_ALL',
  NotContainsAny: 'NOT_CONTAINS_ANY',
  NotContainsAll: 'NOT_CONTAINS_ALL',
} as const;
export type SearchApiControllerSearchMyStorePublicListingsTagsFilterOperatorEnum =
  (typeof SearchApiControllerSearchMyStorePublicListingsTagsFilterOperatorEnum)[keyof typeof SearchApiControllerSearchMyStorePublicListingsTagsFilterOperatorEnum];
