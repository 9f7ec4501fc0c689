export { SortOrder as SearchApiControllerSearchPublicListingsOrderEnum } from './SortOrder';

export const SearchApiControllerSearchPublicListingsStatusEnum = {
  Active: 'active',
  Archived: 'archived',
} as const;
export type SearchApiControllerSearchPublicListingsStatusEnum =
  (typeof SearchApiControllerSearchPublicListingsStatusEnum)[keyof typeof SearchApiControllerSearchPublicListingsStatusEnum];

export const SearchApiControllerSearchPublicListingsSortByEnum = {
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
export type SearchApiControllerSearchPublicListingsSortByEnum =
  (typeof SearchApiControllerSearchPublicListingsSortByEnum)[keyof typeof SearchApiControllerSearchPublicListingsSortByEnum];

export const SearchApiControllerSearchPublicListingsTagsFilterOperatorEnum = {
  ContainsAny: 'CONTAINS_ANY',
  ContainsAll: 'CONTAINS_ALL',
  NotContainsAny: 'NOT_CONTAINS_ANY',
  NotContainsAll: 'NOT_CONTAINS_ALL',
} as const;
export type SearchApiControllerSearchPublicListingsTagsFilterOperatorEnum =
  (typeof SearchApiControllerSearchPublicListingsTagsFilterOperatorEnum)[keyof typeof SearchApiControllerSearchPublicListingsTagsFilterOperatorEnum];
