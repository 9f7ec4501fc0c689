/*
 * Describes the home feed as pages of mixed entries. Each entry has the same head, with an id, a
 * time and an author, and adds one payload chosen by `feedType`. A reader takes a page, switches
 * on `feedType` and then reads the payload field that belongs to that word.
 */
import type { ReviewEmoji } from '@/api/enums/shows';
import type { StoreType, UserType } from '@/api/enums/users';
import type { OpenRecord } from '@/api/operation';
import type { ProfileItem, StoreListingItem, WireDate } from './records';

/** A page of the home feed. The request for the next page must repeat the `sessionId`. */
export interface HomeFeedPage {
  sessionId: string;
  nextCursor?: string;
  feeds: FeedItem[];
}

interface FeedAuthor extends OpenRecord {
  userId: string;
  userType?: UserType;
  storeType?: StoreType;
}
interface Feed {
  feedId: string;
  feedCreatedAt?: WireDate;
  author: FeedAuthor;
}
/**
 * Narrowing by `feedType` tells which payload field may exist, not that it does: each payload is
 * optional. A 'REVIEW' entry can arrive without `review`, so test the field too. 'LIVE' and
 * 'REPLAY' share `liveStream`, and only `feedType` tells them apart.
 */
export type FeedItem = Feed &
  (
    | { feedType: 'LIVE' | 'REPLAY'; liveStream?: FeedLiveStream }
    | { feedType: 'PREVIEW'; upcomingShow?: FeedUpcomingShow }
    | { feedType: 'REVIEW'; review?: FeedReview }
    | { feedType: 'KES_CLIP'; kesClip?: FeedClip }
  );

export interface FeedLiveStream {
  liveStreamId: string;
  title?: string;
  background?: string;
  preview?: string;
  /** The recording; a replay can't be shown without it. */
  masterPlaylist?: string;
}
export interface FeedUpcomingShow {
  upcomingShowId: string;
  title?: string;
  coverImage?: string;
  previewVideoURL?: string;
  startsAt?: WireDate;
}
export interface FeedReview {
  reviewId: string;
  thumbnailURL?: string;
  videoURL?: string;
  gifURL?: string;
  emoji?: ReviewEmoji;
  userIdFrom: string;
  userProfileFrom?: ProfileItem;
  userIdTo: string;
  userProfileTo?: ProfileItem;
  listingId?: string;
  /**
   * A partial copy of the listing, so even its `id` may be absent; `listingId` beside it is
   * optional as well.
   */
  listingSnapshot?: Partial<StoreListingItem>;
}
export interface FeedClip {
  kesClipId: string;
  /** Base URL of the paths below. */
  cdnUrl: string;
  /** Once "processed", `processedURL` replaces `videoURL`. */
  status?: string;
  videoURL?: string;
  processedURL?: string;
  thumbnailURL?: string;
  gifURL?: string;
  fileType?: string;
  videoTitle?: string;
  videoDescription?: string;
  products?: (StoreListingItem & {
    shopifyProductId?: string;
    shopifyProductHandle?: string;
    shopifyProductUrl?: string;
  })[];
  shopifyDomain?: string;
}
