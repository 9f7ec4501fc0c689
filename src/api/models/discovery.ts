/*
 * Describes what the discovery pages show: category rows, shows, featured events, stores, banner
 * products and top reviews. These types wrap the shared records from `records` with the ids and
 * flags that a page needs beside them. Shows and banner products carry a `type` word that tells
 * which id, and for a show also which record, is present.
 */
import type {
  DiscoveryShowPromotionPageItemTypeEnum,
  LiveStreamRecordType,
  UpcomingShowRecordType,
} from '@/api/enums/recordTypes';
import type { ReviewEmoji } from '@/api/enums/shows';
import type { OpenRecord } from '@/api/operation';
import type {
  LiveStreamItem,
  ProfileItem,
  ShowEventItem,
  StoreListingItem,
  UpcomingShowItem,
  WireDate,
} from './records';

export interface CategoryRow {
  categoryRowId: string;
  title: string;
  urlCode?: string;
}

export interface DiscoveryLiveStream {
  type: LiveStreamRecordType;
  liveStreamId: string;
  liveStream: LiveStreamItem;
}
export interface DiscoveryUpcomingShow {
  type: UpcomingShowRecordType;
  upcomingShowId: string;
  upcomingShow: UpcomingShowItem;
}
export interface DiscoveryPromotion {
  type: DiscoveryShowPromotionPageItemTypeEnum;
  promotionPageId: string;
  promotionPage: OpenRecord;
}
/**
 * Check `type` before reading an entry: it narrows the union to one member, and the id and the
 * record have different field names in each.
 */
export type DiscoveryShow = DiscoveryLiveStream | DiscoveryUpcomingShow | DiscoveryPromotion;

export interface FeaturedEvent {
  id: string;
  event: ShowEventItem;
  isLive: boolean;
}
export interface PickedStore {
  /** The seller's user id. */
  id: string;
  createdAt?: WireDate;
  profile: ProfileItem;
  /**
   * Both shows can be missing or null, so a store may have neither; test each before use.
   */
  upcomingShow?: UpcomingShowItem | null;
  liveStream?: LiveStreamItem | null;
  lastLiveStreamDate?: WireDate;
}
export interface NewStore {
  id: string;
  createdAt?: WireDate;
  name?: string;
  passcode?: string;
  sellerPasscode?: string;
  profile?: ProfileItem;
  evergreenVideo?: { videoURL?: string; previewImageURL?: string };
  defaultCoverImage?: string;
  bio?: string;
  announcement?: string;
}

/** The live or upcoming show to which a listing, giveaway or tip belongs. */
export type ShowReference =
  { type: 'liveStream'; liveStreamId: string } | { type: 'upcomingShow'; upcomingShowId: string };
/**
 * The show's `type` and id lie directly on the product, beside `listingId`. Take the listing's id
 * from there, as the nested `listing` isn't declared to carry one.
 */
export type BannerProduct = ShowReference & {
  listingId: string;
  listing: Omit<StoreListingItem, 'id'> & { storeId?: string };
};
export interface TopReview {
  id: string;
  userIdFrom: string;
  userProfileFrom: ProfileItem;
  userIdTo: string;
  userProfileTo: ProfileItem;
  videoURL?: string;
  originalVideoURL?: string;
  gifURL?: string;
  thumbnailURL?: string;
  listingId?: string;
  listingSnapshot?: Partial<StoreListingItem>;
  listingDefaultImage?: string;
  emoji?: ReviewEmoji;
  upvoteCount?: number;
}
