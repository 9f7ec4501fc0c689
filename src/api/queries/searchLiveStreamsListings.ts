export { SortOrder as SearchApiControllerSearchLiveStreamsListingsOrderEnum } from './SortOrder';

export const SearchApiControllerSearchLiveStreamsListingsStatusEnum = {
  All: 'all',
  Active: 'active',
  Archived: 'archived',
} as const;
export type SearchApiControllerSearchLiveStreamsListingsStatusEnum =
  (typeof SearchApiControllerSearchLiveStreamsListingsStatusEnum)[keyof typeof SearchApiControllerSearchLiveStreamsListingsStatusEnum];

export const SearchApiControllerSearchLiveStreamsListingsSortByEnum = {
  Id: 'id',
  Name: 'name',
  CreatedAt: 'createdAt',
  Quantity: 'quantity',
  Price: 'price',
  DiscountPrice: 'discountPrice',
  ShippingFee: 'shippingFee',
} as const;
export type SearchApiControllerSearchLiveStreamsListingsSortByEnum =
  (typeof SearchApiControllerSearchLiveStreamsListingsSortByEnum)[keyof typeof SearchApiControllerSearchLiveStreamsListingsSortByEnum];
