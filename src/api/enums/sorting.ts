import type { WordOf } from './WordOf';

export const SortOrder = { Asc: 'asc', Desc: 'desc' } as const;
export type SortOrder = WordOf<typeof SortOrder>;
export {
  SortOrder as ExportLiveStreamUserStatsParamsOrderEnum,
  SortOrder as SearchLiveStreamUserStatsParamsOrderEnum,
  SortOrder as SearchSellerLiveStreamsStatsRequestOrderEnum,
  SortOrder as SearchSellerMainOrderStatsRequestOrderEnum,
  SortOrder as SearchSellerViewersParamsOrderEnum,
  SortOrder as OrderApiControllerOrderRefundsDetailSortOrderEnum,
  SortOrder as SearchApiControllerExportMyStoreListingsOrderEnum,
  SortOrder as SearchApiControllerExportSellerOrderDetailsOrderEnum,
  SortOrder as SearchApiControllerExportSellerOrderDetailsAsExcelOrderEnum,
  SortOrder as SearchApiControllerExportWithdrawTransactionsBySellerOrderEnum,
  SortOrder as SearchApiControllerGetBlockedAccessSourcesOrderEnum,
  SortOrder as SearchApiControllerGetOnboardingPushesOrderEnum,
  SortOrder as SearchApiControllerSearchOrderEnum,
  SortOrder as SearchApiControllerSearchAppSellerApplicationsOrderEnum,
  SortOrder as SearchApiControllerSearchBadgeUsersOrderEnum,
  SortOrder as SearchApiControllerSearchBadgesOrderEnum,
  SortOrder as SearchApiControllerSearchBadgesByUserIdOrderEnum,
  SortOrder as SearchApiControllerSearchCampaignsOrderEnum,
  SortOrder as SearchApiControllerSearchCategoriesOrderEnum,
  SortOrder as SearchApiControllerSearchCategorizedResourcesOrderEnum,
  SortOrder as SearchApiControllerSearchCategoryDiscoveryRowCategorizedResourcesOrderEnum,
  SortOrder as SearchApiControllerSearchCategoryDiscoveryRowsOrderEnum,
  SortOrder as SearchApiControllerSearchCategoryRowFeaturedStoresOrderEnum,
  SortOrder as SearchApiControllerSearchCommunityWaitlistUsersOrderEnum,
  SortOrder as SearchApiControllerSearchCouponsOrderEnum,
  SortOrder as SearchApiControllerSearchFeaturedShowsOrderEnum,
  SortOrder as SearchApiControllerSearchFeaturedStoresOrderEnum,
  SortOrder as SearchApiControllerSearchFeaturedStoresPublicListingsOrderEnum,
  SortOrder as SearchApiControllerSearchFeaturedTagsOrderEnum,
  SortOrder as SearchApiControllerSearchGiveawaysBySellerOrderEnum,
  SortOrder as SearchApiControllerSearchIncentivePayoutsOrderEnum,
  SortOrder as SearchApiControllerSearchLinksOrderEnum,
  SortOrder as SearchApiControllerSearchLiveStreamBuyerAddressesOrderEnum,
  SortOrder as SearchApiControllerSearchLiveStreamCommentsOrderEnum,
  SortOrder as SearchApiControllerSearchLiveStreamsOrderEnum,
  SortOrder as SearchApiControllerSearchLiveStreamsListingsOrderEnum,
  SortOrder as SearchApiControllerSearchMailsOrderEnum,
  SortOrder as SearchApiControllerSearchMessagesOrderEnum,
  SortOrder as SearchApiControllerSearchMessagesReportsOrderEnum,
  SortOrder as SearchApiControllerSearchMyStoreListingsOrderEnum,
  SortOrder as SearchApiControllerSearchMyStorePublicListingsOrderEnum,
  SortOrder as SearchApiControllerSearchOrderTransactionsOrderEnum,
  SortOrder as SearchApiControllerSearchOrdersOrderEnum,
  SortOrder as SearchApiControllerSearchPrivateProfilesPayoutHistoryOrderEnum,
  SortOrder as SearchApiControllerSearchProductCategoriesOrderEnum,
  SortOrder as SearchApiControllerSearchProfilesOrderEnum,
  SortOrder as SearchApiControllerSearchProfilesFollowersOrderEnum,
  SortOrder as SearchApiControllerSearchProfilesFollowingsOrderEnum,
  SortOrder as SearchApiControllerSearchPublicListingsOrderEnum,
  SortOrder as SearchApiControllerSearchPublicListingsV2OrderEnum,
  SortOrder as SearchApiControllerSearchRedeemedCouponsOrderEnum,
  SortOrder as SearchApiControllerSearchReferralGiftsOrderEnum,
  SortOrder as SearchApiControllerSearchReviewsByUserOrderEnum,
  SortOrder as SearchApiControllerSearchReviewsToSellerOrderEnum,
  SortOrder as SearchApiControllerSearchRolesOrderEnum,
  SortOrder as SearchApiControllerSearchSellerIncentivePayoutsOrderEnum,
  SortOrder as SearchApiControllerSearchSellerMessagesOrderEnum,
  SortOrder as SearchApiControllerSearchSellerOrderDetailsOrderEnum,
  SortOrder as SearchApiControllerSearchSellerOrdersOrderEnum,
  SortOrder as SearchApiControllerSearchSellerStatsOrderEnum,
  SortOrder as SearchApiControllerSearchSellerTagsOrderEnum,
  SortOrder as SearchApiControllerSearchShipmentsOrderEnum,
  SortOrder as SearchApiControllerSearchShowEventFeaturedStoresOrderEnum,
  SortOrder as SearchApiControllerSearchShowEventSellerApplicationsOrderEnum,
  SortOrder as SearchApiControllerSearchShowEventsOrderEnum,
  SortOrder as SearchApiControllerSearchShowEventsFeaturedShowsOrderEnum,
  SortOrder as SearchApiControllerSearchShowEventsSellerApplicationsOrderEnum,
  SortOrder as SearchApiControllerSearchShowEventsTicketsOrderEnum,
  SortOrder as SearchApiControllerSearchStoreBlockedUsersOrderEnum,
  SortOrder as SearchApiControllerSearchStoreLiveStreamsOrderEnum,
  SortOrder as SearchApiControllerSearchStoresOrderEnum,
  SortOrder as SearchApiControllerSearchUpcomingShowsOrderEnum,
  SortOrder as SearchApiControllerSearchUserDetailsOrderEnum,
  SortOrder as SearchApiControllerSearchUserGroupsOrderEnum,
  SortOrder as SearchApiControllerSearchUserGroupsUsersOrderEnum,
  SortOrder as SearchApiControllerSearchUserMessagesOrderEnum,
  SortOrder as SearchApiControllerSearchUserOrdersOrderEnum,
  SortOrder as SearchApiControllerSearchUserStatsUserReferralsOrderEnum,
  SortOrder as SearchApiControllerSearchUserStatsUserReferralsByAdminOrderEnum,
  SortOrder as SearchApiControllerSearchWithdrawTransactionsOrderEnum,
  SortOrder as SearchApiControllerSearchWithdrawTransactionsBySellerOrderEnum,
};

export const PostSort = { StartTime: 'startTime' } as const;
export type PostSort = WordOf<typeof PostSort>;
export { PostSort as SearchApiControllerGetOnboardingPushesSortByEnum };

export const NewestSort = { CreatedAt: 'createdAt' } as const;
export type NewestSort = WordOf<typeof NewestSort>;
export {
  NewestSort as SearchApiControllerSearchGiveawaysBySellerSortByEnum,
  NewestSort as SearchApiControllerSearchSellerOrdersSortByEnum,
  NewestSort as SearchApiControllerSearchUserMessagesSortByEnum,
  NewestSort as SearchApiControllerSearchUserOrdersSortByEnum,
};

export const CommentSort = { CreatedAt: 'createdAt', UpvoteCount: 'upvoteCount' } as const;
export type CommentSort = WordOf<typeof CommentSort>;
export { CommentSort as SearchApiControllerSearchLiveStreamCommentsSortByEnum };

export const ShowSort = {
  Title: 'title',
  StoreFrontName: 'storeFrontName',
  CreatedAt: 'createdAt',
  DisconnectedAt: 'disconnectedAt',
  LastReplayedAt: 'lastReplayedAt',
} as const;
export type ShowSort = WordOf<typeof ShowSort>;
export {
  ShowSort as SearchApiControllerSearchLiveStreamsSortByEnum,
  ShowSort as SearchApiControllerSearchReplayLiveStreamsSortByEnum,
};

export const ListingSort = {
  Id: 'id',
  Name: 'name',
  CreatedAt: 'createdAt',
  Quantity: 'quantity',
  Price: 'price',
  DiscountPrice: 'discountPrice',
  ShippingFee: 'shippingFee',
} as const;
export type ListingSort = WordOf<typeof ListingSort>;
export {
  ListingSort as SearchApiControllerSearchLiveStreamsListingsSortByEnum,
  ListingSort as SearchApiControllerSearchMyStoreListingsSortByEnum,
};

export const MailSort = { Id: 'id', CreatedAt: 'createdAt' } as const;
export type MailSort = WordOf<typeof MailSort>;
export { MailSort as SearchApiControllerSearchMailsSortByEnum };

export const MessageSort = {
  Id: 'id',
  CreatedAt: 'createdAt',
  UpdatedAt: 'updatedAt',
  UpvoteCount: 'upvoteCount',
  TotalReportCount: 'totalReportCount',
  NewReportCount: 'newReportCount',
} as const;
export type MessageSort = WordOf<typeof MessageSort>;
export {
  MessageSort as SearchApiControllerSearchMessagesSortByEnum,
  MessageSort as SearchApiControllerSearchReviewsByUserSortByEnum,
  MessageSort as SearchApiControllerSearchReviewsToSellerSortByEnum,
  MessageSort as SearchApiControllerSearchSellerMessagesSortByEnum,
};

export const ReportSort = { Id: 'id', CreatedAt: 'createdAt', UpdatedAt: 'updatedAt' } as const;
export type ReportSort = WordOf<typeof ReportSort>;
export { ReportSort as SearchApiControllerSearchMessagesReportsSortByEnum };

export const PublicListingSort = {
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
export type PublicListingSort = WordOf<typeof PublicListingSort>;
export {
  PublicListingSort as SearchApiControllerSearchMyStorePublicListingsSortByEnum,
  PublicListingSort as SearchApiControllerSearchPublicListingsSortByEnum,
  PublicListingSort as SearchApiControllerSearchPublicListingsV2SortByEnum,
};

export const TransactionSort = {
  CreatedAt: 'createdAt',
  UpdatedAt: 'updatedAt',
  Amount: 'amount',
  FromBraintree: 'fromBraintree',
} as const;
export type TransactionSort = WordOf<typeof TransactionSort>;
export { TransactionSort as SearchApiControllerSearchOrderTransactionsSortByEnum };

export const OrderSort = {
  BuyerFullName: 'buyerFullName',
  OrderNumber: 'orderNumber',
  Total: 'total',
  CreatedAt: 'createdAt',
  UpdatedAt: 'updatedAt',
  Bonus: 'bonus',
  ShippingFee: 'shippingFee',
  PickupStatus: 'pickupStatus',
} as const;
export type OrderSort = WordOf<typeof OrderSort>;
export { OrderSort as SearchApiControllerSearchOrdersSortByEnum };

export const PayoutHistorySort = {
  Id: 'id',
  CreatedAt: 'createdAt',
  UpdatedAt: 'updatedAt',
  Status: 'status',
  SourceType: 'sourceType',
} as const;
export type PayoutHistorySort = WordOf<typeof PayoutHistorySort>;
export { PayoutHistorySort as SearchApiControllerSearchPrivateProfilesPayoutHistorySortByEnum };

export const CategorySort = { Id: 'id', CreatedAt: 'createdAt', Name: 'name', FullName: 'fullName' } as const;
export type CategorySort = WordOf<typeof CategorySort>;
export { CategorySort as SearchApiControllerSearchProductCategoriesSortByEnum };

export const ProfileSort = {
  Name: 'name',
  Email: 'email',
  CreatedAt: 'createdAt',
  StoreFrontName: 'storeFrontName',
} as const;
export type ProfileSort = WordOf<typeof ProfileSort>;
export { ProfileSort as SearchApiControllerSearchProfilesSortByEnum };

export const FollowSort = {
  Id: 'id',
  Username: 'username',
  FirstName: 'firstName',
  LastName: 'lastName',
  StoreFrontName: 'storeFrontName',
  Timestamp: 'timestamp',
} as const;
export type FollowSort = WordOf<typeof FollowSort>;
export {
  FollowSort as SearchApiControllerSearchProfilesFollowersSortByEnum,
  FollowSort as SearchApiControllerSearchProfilesFollowingsSortByEnum,
};

export const RedeemedCouponSort = {
  UsedAt: 'usedAt',
  ExpiredAt: 'expiredAt',
  StartedAt: 'startedAt',
  CreatedAt: 'createdAt',
} as const;
export type RedeemedCouponSort = WordOf<typeof RedeemedCouponSort>;
export { RedeemedCouponSort as SearchApiControllerSearchRedeemedCouponsSortByEnum };

export const ReferralGiftSort = { SortedAt: 'sortedAt', CreatedAt: 'createdAt' } as const;
export type ReferralGiftSort = WordOf<typeof ReferralGiftSort>;
export { ReferralGiftSort as SearchApiControllerSearchReferralGiftsSortByEnum };

export const RoleSort = { Id: 'id' } as const;
export type RoleSort = WordOf<typeof RoleSort>;
export { RoleSort as SearchApiControllerSearchRolesSortByEnum };

export const IncentivePayoutSort = {
  Id: 'id',
  CreatedAt: 'createdAt',
  CreatorName: 'creatorName',
  StoreName: 'storeName',
} as const;
export type IncentivePayoutSort = WordOf<typeof IncentivePayoutSort>;
export { IncentivePayoutSort as SearchApiControllerSearchSellerIncentivePayoutsSortByEnum };

export const WithdrawalSort = {
  Id: 'id',
  CreatedAt: 'createdAt',
  UpdatedAt: 'updatedAt',
  Amount: 'amount',
  Balance: 'balance',
} as const;
export type WithdrawalSort = WordOf<typeof WithdrawalSort>;
export {
  WithdrawalSort as SearchApiControllerSearchWithdrawTransactionsSortByEnum,
  WithdrawalSort as SearchApiControllerSearchWithdrawTransactionsBySellerSortByEnum,
};
