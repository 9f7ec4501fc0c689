export { SortOrder as SearchApiControllerSearchPublicListingsV2OrderEnum } from './SortOrder';

export const SearchApiControllerSearchPublicListingsV2StatusEnum = {
  Active: 'active',
  Archived: 'archived',
} as const;
export type SearchApiControllerSearchPublicListingsV2StatusEnum =
  (typeof SearchApiControllerSearchPublicListingsV2StatusEnum)[keyof typeof SearchApiControllerSearchPublicListingsV2StatusEnum];

export const SearchApiControllerSearchPublicListingsV2SortByEnum = {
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
export type SearchApiControllerSearchPublicListingsV2SortByEnum =
  (typeof SearchApiControllerSearchPublicListingsV2SortByEnum)[keyof typeof SearchApiControllerSearchPublicListingsV2SortByEnum];

export const SearchApiControllerSearchPublicListingsV2TagsFilterOperatorEnum = {
  ContainsAny: 'CONTAINS_ANY',
  ContainsAll: 'CONTAINS_ALL',
  NotContainsAny: 'NOT_CONTAINS_ANY',
  NotContainsAll: 'NOT_CONTAINS_ALL',
} as const;
export type SearchApiControllerSearchPublicListingsV2TagsFilterOperatorEnum =
  (typeof SearchApiControllerSearchPublicListingsV2TagsFilterOperatorEnum)[keyof typeof SearchApiControllerSearchPublicListingsV2TagsFilterOperatorEnum];
