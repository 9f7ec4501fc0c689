/*
 * Lists the sort keys, periods and badge filters that seller statistics queries accept. Each query
 * has its own const object and derived type, apart from ViewerSort, which the export and the
 * search of live stream user statistics share. A key valid for one query may be absent from
 * another or spelled differently.
 */
import type { WordOf } from './WordOf';

/**
 * One set for search and export lets both take the same sort key. 'item_cnt' and 'gtv' have no
 * counterpart in the seller viewers sort below; the other six keys do.
 */
export const ViewerSort = {
  Gmv: 'gmv',
  WatchedSec: 'watched_sec',
  LikeCnt: 'like_cnt',
  CommentCnt: 'comment_cnt',
  ItemCnt: 'item_cnt',
  ShareCnt: 'share_cnt',
  Gtv: 'gtv',
  Id: 'id',
} as const;
export type ViewerSort = WordOf<typeof ViewerSort>;
export {
  ViewerSort as ExportLiveStreamUserStatsParamsSortByEnum,
  ViewerSort as SearchLiveStreamUserStatsParamsSortByEnum,
};

export const SearchSellerLiveStreamsStatsRequestSortByEnum = {
  CreatedAt: 'created_at',
  Gmv: 'gmv',
  MainOrderCnt: 'main_order_cnt',
  CustomerCnt: 'customer_cnt',
  NewCustomerCnt: 'new_customer_cnt',
  ViewerCnt: 'viewer_cnt',
  NewViewerCnt: 'new_viewer_cnt',
  ItemCnt: 'item_cnt',
  StartedAt: 'started_at',
  DurationSec: 'duration_sec',
  WatchedSec: 'watched_sec',
  AverageConcurrentViewerCnt: 'average_concurrent_viewer_cnt',
} as const;
export type SearchSellerLiveStreamsStatsRequestSortByEnum = WordOf<
  typeof SearchSellerLiveStreamsStatsRequestSortByEnum
>;

/**
 * Camel case, unlike the other sort sets: creation time is 'createdAt' here and 'created_at' for
 * live stream statistics.
 */
export const SearchSellerMainOrderStatsRequestSortByEnum = {
  CreatedAt: 'createdAt',
  UpdatedAt: 'updatedAt',
} as const;
export type SearchSellerMainOrderStatsRequestSortByEnum = WordOf<
  typeof SearchSellerMainOrderStatsRequestSortByEnum
>;

export const SearchSellerPeriodStatsItemPeriodEnum = {
  Day: 'day',
  Week: 'week',
  Month: 'month',
  Year: 'year',
} as const;
export type SearchSellerPeriodStatsItemPeriodEnum = WordOf<typeof SearchSellerPeriodStatsItemPeriodEnum>;

/**
 * 'recent1Y' and 'last1Y' are separate choices, so neither may stand in for the other, and there
 * is no 'last' form for the 30-day period.
 */
export const SearchSellerViewersParamsPeriodEnum = {
  All: 'all',
  Recent1Y: 'recent1Y',
  Last1Y: 'last1Y',
  Recent30D: 'recent30D',
} as const;
export type SearchSellerViewersParamsPeriodEnum = WordOf<typeof SearchSellerViewersParamsPeriodEnum>;

/**
 * Key and value differ: None stands for 'CONTAINS_NONE', a condition on badges and not an absent
 * filter.
 */
export const SearchSellerViewersParamsBadgeRelationsEnum = {
  Any: 'CONTAINS_ANY',
  None: 'CONTAINS_NONE',
} as const;
export type SearchSellerViewersParamsBadgeRelationsEnum = WordOf<
  typeof SearchSellerViewersParamsBadgeRelationsEnum
>;

export const SearchSellerViewersParamsSortByEnum = {
  Gmv: 'gmv',
  FirstPurchaseAt: 'first_purchase_at',
  LastPurchaseAt: 'last_purchase_at',
  FirstWatchedAt: 'first_watched_at',
  LastWatchedAt: 'last_watched_at',
  FollowedAt: 'followed_at',
  ReferralAt: 'referral_at',
  PurchaseCnt: 'purchase_cnt',
  WatchedSec: 'watched_sec',
  ReferralCnt: 'referral_cnt',
  WatchedShowCnt: 'watched_show_cnt',
  LikeCnt: 'like_cnt',
  ShareCnt: 'share_cnt',
  CommentCnt: 'comment_cnt',
  Id: 'id',
} as const;
export type SearchSellerViewersParamsSortByEnum = WordOf<typeof SearchSellerViewersParamsSortByEnum>;
