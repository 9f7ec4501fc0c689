import type { WordOf } from './WordOf';

export const LinkType = {
  Share: 'SHARE',
  Campaign: 'CAMPAIGN',
  ReferralGifting: 'REFERRAL_GIFTING',
} as const;
export type LinkType = WordOf<typeof LinkType>;
export {
  LinkType as CreateLinkRequestTypeEnum,
  LinkType as GetLinkResponseTypeEnum,
  LinkType as LinkItemTypeEnum,
};

export const LinkMethod = {
  Sms: 'SMS',
  Email: 'EMAIL',
  Facebook: 'FACEBOOK',
  Instagram: 'INSTAGRAM',
  Twitter: 'TWITTER',
  Embed: 'EMBED',
  Generic: 'GENERIC',
} as const;
export type LinkMethod = WordOf<typeof LinkMethod>;
export {
  LinkMethod as CreateLinkRequestMethodEnum,
  LinkMethod as GetLinkResponseMethodEnum,
  LinkMethod as LinkItemMethodEnum,
};

export const ShareTargetType = {
  Profile: 'PROFILE',
  Store: 'STORE',
  LiveStream: 'LIVE_STREAM',
  Replay: 'REPLAY',
  UpcomingShow: 'UPCOMING_SHOW',
  ListingLiveStream: 'LISTING_LIVE_STREAM',
  ListingReplay: 'LISTING_REPLAY',
  ListingEvergreen: 'LISTING_EVERGREEN',
  ListingUpcomingShow: 'LISTING_UPCOMING_SHOW',
  ListingPromotion: 'LISTING_PROMOTION',
  Event: 'EVENT',
  EventDiscovery: 'EVENT_DISCOVERY',
  EventTicket: 'EVENT_TICKET',
  HomePage: 'HOME_PAGE',
  Promotion: 'PROMOTION',
  ReferralGifting: 'REFERRAL_GIFTING',
  UserBadge: 'USER_BADGE',
  LiveStreamGiveaway: 'LIVE_STREAM_GIVEAWAY',
  UpcomingShowGiveaway: 'UPCOMING_SHOW_GIVEAWAY',
  KesClip: 'KES_CLIP',
  BecomeASeller: 'BECOME_A_SELLER',
} as const;
export type ShareTargetType = WordOf<typeof ShareTargetType>;
export {
  ShareTargetType as CreateShareTargetItemTypeEnum,
  ShareTargetType as CreateShareTargetRequestTypeEnum,
  ShareTargetType as SellerViewersItemShareTargetTypeEnum,
  ShareTargetType as ShareTargetItemTypeEnum,
};

export const ShopPage = {
  OrderList: 'ORDER_LIST',
  ProductList: 'PRODUCT_LIST',
  ProductAdd: 'PRODUCT_ADD',
  DropshipCatalog: 'DROPSHIP_CATALOG',
} as const;
export type ShopPage = WordOf<typeof ShopPage>;
export {
  ShopPage as GenerateQuorviaShopLinkRequestLinkTypeEnum,
  ShopPage as GenerateQuorviaShopLinkResponseLinkTypeEnum,
};

export const UserReferralItemTypeEnum = { Share: 'SHARE', Passcode: 'PASSCODE' } as const;
export type UserReferralItemTypeEnum = WordOf<typeof UserReferralItemTypeEnum>;
