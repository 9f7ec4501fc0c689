import type { WordOf } from './WordOf';

export const ListingStatus = { Active: 'active', Archived: 'archived' } as const;
export type ListingStatus = WordOf<typeof ListingStatus>;
export {
  ListingStatus as BaseStoreListingItemStatusEnum,
  ListingStatus as DiscoveryStoreListingItemStatusEnum,
  ListingStatus as FeaturedStorePublicListingItemStatusEnum,
  ListingStatus as ImportStoreListingStatusEnum,
  ListingStatus as MyStoreListingItemStatusEnum,
  ListingStatus as PatchStoreListingRequestStatusEnum,
  ListingStatus as ProductItemStatusEnum,
  ListingStatus as ProductsListingStatusEnum,
  ListingStatus as StoreListingItemStatusEnum,
  ListingStatus as StoreListingItemWithMetadataStatusEnum,
  ListingStatus as TopReviewListingItemStatusEnum,
  ListingStatus as SearchApiControllerSearchMyStoreListingsStatusEnum,
  ListingStatus as SearchApiControllerSearchMyStorePublicListingsStatusEnum,
  ListingStatus as SearchApiControllerSearchPublicListingsStatusEnum,
  ListingStatus as SearchApiControllerSearchPublicListingsV2StatusEnum,
};

export const ProductItemSourceEnum = { LiveStream: 'LiveStream', StoreFavorites: 'StoreFavorites' } as const;
export type ProductItemSourceEnum = WordOf<typeof ProductItemSourceEnum>;

export const ListingStatusFilter = { All: 'all', Active: 'active', Archived: 'archived' } as const;
export type ListingStatusFilter = WordOf<typeof ListingStatusFilter>;
export { ListingStatusFilter as SearchApiControllerSearchLiveStreamsListingsStatusEnum };

export const TagsFilterOperator = {
  ContainsAny: 'CONTAINS_ANY',
  ContainsAll: 'CONTAINS_ALL',
  NotContainsAny: 'NOT_CONTAINS_ANY',
  NotContainsAll: 'NOT_CONTAINS_ALL',
} as const;
export type TagsFilterOperator = WordOf<typeof TagsFilterOperator>;
export {
  TagsFilterOperator as SearchApiControllerSearchMyStoreListingsTagsFilterOperatorEnum,
  TagsFilterOperator as SearchApiControllerSearchMyStorePublicListingsTagsFilterOperatorEnum,
  TagsFilterOperator as SearchApiControllerSearchPublicListingsTagsFilterOperatorEnum,
  TagsFilterOperator as SearchApiControllerSearchPublicListingsV2TagsFilterOperatorEnum,
};
