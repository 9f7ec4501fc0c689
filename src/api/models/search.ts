/*
 * Defines the rows that searches and lists return, such as accounts, followers, giveaways, shows,
 * products and onboarding posts. Most of them extend a shared record with what a list needs, such
 * as a show's id or a sales count. Some make an optional field of that record required, so a row
 * can be used where the record is expected, but not the other way round.
 */
import type { GiveawayItemWithIdStatusEnum } from '@/api/enums/giveaways';
import type { ProductItemSourceEnum } from '@/api/enums/listings';
import type { ShowType } from '@/api/enums/shows';
import type { PostContentType, StoreType } from '@/api/enums/users';
import type { OpenRecord } from '@/api/operation';
import type { ShowReference } from './discovery';
import type { LiveStreamItem, ProfileItem, StoreListingItem, UpcomingShowItem, WireDate } from './records';

export interface AccountItem extends ProfileItem {
  liveStreamId?: string;
  upcomingShowId?: string;
}
/**
 * Stands alone instead of extending `ProfileItem`, and unlike there, both names are required.
 */
export interface AudienceItem {
  id: string;
  username?: string;
  firstName: string;
  lastName: string;
  avatar?: string;
}
export interface FollowItem extends ProfileItem {
  /** When the follow relationship began. */
  timestamp?: WireDate;
}

export interface GiveawayRow {
  giveawayItem: {
    id: string;
    title?: string;
    coverImages?: string[];
    listing?: Pick<Partial<StoreListingItem>, 'name'>;
    totalEntrants?: number;
    /**
     * Names the show by its kind and id only; the show's title or host has to come from elsewhere.
     */
    source: ShowReference;
    createdAt?: WireDate;
    status: GiveawayItemWithIdStatusEnum;
  };
  latestWinner?: Pick<Partial<ProfileItem>, 'firstName' | 'lastName'>;
}

export interface ShowRow extends OpenRecord {
  /**
   * Doesn't narrow the row's type: both records below stay optional whatever its value, so test
   * the record itself before reading it.
   */
  showType: ShowType;
  liveStream?: LiveStreamItem;
  upcomingShow?: UpcomingShowItem;
}
export interface FeaturedTagRow extends OpenRecord {
  id?: string;
  sellerTags?: string[];
}
/** A product of a running show or of a storefront. */
export interface ProductRow extends StoreListingItem {
  listingId: string;
  /**
   * Required here, though optional in `StoreListingItem`, so code that handles product rows
   * needn't check for it.
   */
  sellerId: string;
  source?: ProductItemSourceEnum;
  liveStreamId?: string;
}

/** A storefront's listing. */
export interface PublicListingRow extends StoreListingItem {
  /** The parent is the store. Its id is also the seller's user id. */
  relations: { parentId: string };
  storeFrontName?: string;
  soldQuantityLast7Days?: number;
}

export interface OnboardingPost {
  id: string;
  title?: string;
  subtitle?: string;
  summary?: string;
  cta?: { title: string; link: string };
  contentType: PostContentType;
  appearOnAllScreens?: boolean;
  appearOnSpecificPages?: string[];
  /** The store types that see the post. */
  visibleTo: StoreType[];
  buttonDelayInSeconds?: number;
  cover?: string;
  videoUrl?: string;
  /**
   * Width and height come as a pair, so an aspect ratio can be worked out whenever this is
   * present, provided that the height isn't zero.
   */
  videoSize?: { width: number; height: number };
}
