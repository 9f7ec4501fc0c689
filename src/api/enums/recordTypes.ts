/*
 * Holds sets of exactly one word each, most of them tags that say what kind of record, request or
 * item an object is. Because as const keeps the literal, a field typed with such a tag can let
 * TypeScript narrow a union: once the tag is compared, the compiler knows which shape it has.
 * Adding a second word to a set would weaken that narrowing wherever the set is used. Casing
 * differs between sets, so the values should be read from the objects and not typed by hand.
 */
import type { WordOf } from './WordOf';

/**
 * Counterpart of UpcomingShowRecordType. Banner rows, page rows, discovery items, giveaway
 * sources, tipping order sources and send item sources each have one alias here and one there, so
 * a new holder of either kind of show usually touches both lists.
 */
export const LiveStreamRecordType = { LiveStream: 'liveStream' } as const;
export type LiveStreamRecordType = WordOf<typeof LiveStreamRecordType>;
export {
  LiveStreamRecordType as BannerLiveStreamRowTypeEnum,
  LiveStreamRecordType as DiscoveryShowLiveStreamItemTypeEnum,
  LiveStreamRecordType as GiveawayItemLiveStreamSourceTypeEnum,
  LiveStreamRecordType as LiveStreamSendItemSourceSourceTypeEnum,
  LiveStreamRecordType as PageLiveStreamRowTypeEnum,
  LiveStreamRecordType as TippingOrderLiveStreamSourceTypeEnum,
};

/**
 * Its value, 'upcomingShow', shares no text with 'liveStream', so one equality test on the tag
 * separates the two kinds of show.
 */
export const UpcomingShowRecordType = { UpcomingShow: 'upcomingShow' } as const;
export type UpcomingShowRecordType = WordOf<typeof UpcomingShowRecordType>;
export {
  UpcomingShowRecordType as BannerUpcomingShowRowTypeEnum,
  UpcomingShowRecordType as DiscoveryShowUpcomingShowItemTypeEnum,
  UpcomingShowRecordType as GiveawayItemUpcomingShowSourceTypeEnum,
  UpcomingShowRecordType as PageUpcomingShowRowTypeEnum,
  UpcomingShowRecordType as TippingOrderUpcomingShowSourceTypeEnum,
  UpcomingShowRecordType as UpcomingShowSendItemSourceSourceTypeEnum,
};

/**
 * The value is upper case, 'STORE', as is 'USER' in the matching set for users, while most tags
 * here are camel case.
 */
export const BatchSortStoreCategorizedResourceRequestResourceTypeEnum = { Store: 'STORE' } as const;
export type BatchSortStoreCategorizedResourceRequestResourceTypeEnum = WordOf<
  typeof BatchSortStoreCategorizedResourceRequestResourceTypeEnum
>;

export const BatchSortUserCategorizedResourceRequestResourceTypeEnum = { User: 'USER' } as const;
export type BatchSortUserCategorizedResourceRequestResourceTypeEnum = WordOf<
  typeof BatchSortUserCategorizedResourceRequestResourceTypeEnum
>;

export const CategoryRowSellerItemTypeEnum = { Seller: 'seller' } as const;
export type CategoryRowSellerItemTypeEnum = WordOf<typeof CategoryRowSellerItemTypeEnum>;

export const CreateFirebaseConsoleCustomPayloadTypeEnum = { Custom: 'custom' } as const;
export type CreateFirebaseConsoleCustomPayloadTypeEnum = WordOf<
  typeof CreateFirebaseConsoleCustomPayloadTypeEnum
>;

/**
 * A camel case tag, while the timer request's tag below is 'DATE_TIME'; the two time-related words
 * follow different spellings.
 */
export const CreateShowEventTemplateDtoTypeEnum = { TimeRange: 'timeRange' } as const;
export type CreateShowEventTemplateDtoTypeEnum = WordOf<typeof CreateShowEventTemplateDtoTypeEnum>;

export const CreateTimerRequestTypeEnum = { DateTime: 'DATE_TIME' } as const;
export type CreateTimerRequestTypeEnum = WordOf<typeof CreateTimerRequestTypeEnum>;

/**
 * Third tag for discovery items, beside the DiscoveryShow aliases of the live stream and upcoming
 * show sets. A switch over discovery items that handles only shows leaves this one out.
 */
export const DiscoveryShowPromotionPageItemTypeEnum = { PromotionPage: 'promotionPage' } as const;
export type DiscoveryShowPromotionPageItemTypeEnum = WordOf<typeof DiscoveryShowPromotionPageItemTypeEnum>;

export const AutoFeatured = { AutoFeaturedStoreShow: 'autoFeaturedStoreShow' } as const;
export type AutoFeatured = WordOf<typeof AutoFeatured>;
export {
  AutoFeatured as FeaturedShowItemFeaturedEventEnum,
  AutoFeatured as ShowEventFeaturedShowItemFeaturedEventEnum,
};

/**
 * One of three item type tags for send items, with 'liveStreamAuction' and 'normal' further down.
 * The tag says what is sent; the SourceType aliases above say which kind of show it comes from.
 */
export const GiveawaySendItemItemTypeEnum = { Giveaway: 'giveaway' } as const;
export type GiveawaySendItemItemTypeEnum = WordOf<typeof GiveawaySendItemItemTypeEnum>;

export const LiveStreamAuctionSendItemItemTypeEnum = { LiveStreamAuction: 'liveStreamAuction' } as const;
export type LiveStreamAuctionSendItemItemTypeEnum = WordOf<typeof LiveStreamAuctionSendItemItemTypeEnum>;

export const LoginRequestPlatformEnum = { Web: 'web' } as const;
export type LoginRequestPlatformEnum = WordOf<typeof LoginRequestPlatformEnum>;

export const NormalSendItemItemTypeEnum = { Normal: 'normal' } as const;
export type NormalSendItemItemTypeEnum = WordOf<typeof NormalSendItemItemTypeEnum>;

/**
 * Sending a plain comment is tagged 'comment' and sending a share 'share', so the tag alone tells
 * the two requests apart.
 */
export const SendPlainCommentRequestTypeEnum = { Comment: 'comment' } as const;
export type SendPlainCommentRequestTypeEnum = WordOf<typeof SendPlainCommentRequestTypeEnum>;

export const SendShareCommentRequestTypeEnum = { Share: 'share' } as const;
export type SendShareCommentRequestTypeEnum = WordOf<typeof SendShareCommentRequestTypeEnum>;

/**
 * One object serves both listings and their variants, so a new origin added here is accepted for
 * both.
 */
export const ListingOriginType = { Shopify: 'shopify' } as const;
export type ListingOriginType = WordOf<typeof ListingOriginType>;
export {
  ListingOriginType as StoreListingOriginalInfoTypeEnum,
  ListingOriginType as StoreListingVariantOriginalInfoTypeEnum,
};

/**
 * Stripe marks its refund objects with this same word in their object field, so the value has to
 * stay exactly 'refund'.
 */
export const StripeRefundItemObjectEnum = { Refund: 'refund' } as const;
export type StripeRefundItemObjectEnum = WordOf<typeof StripeRefundItemObjectEnum>;
