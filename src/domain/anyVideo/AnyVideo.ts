import type { MessageItemWithIdVisibilityEnum } from '@/api/enums/permissions';
import type { FeedType } from '@/api/enums/shows';
import type { MessageItemWithIdTranscodeStatusEnum } from '@/api/enums/videoProcessing';
import type { WordOf } from '@/api/enums/WordOf';
import type { Timestamp } from '@/domain/basics/Timestamp';
import type { MessageThankYouType, OrderVideoReviewEmoji } from '@/domain/enums/videoMessages';
import type { Listing } from '@/domain/listing/Listing';
import type { Profile } from '@/domain/profile/Profile';

export const AnyVideoType = {
  LiveStream: 'liveStream',
  UpcomingShow: 'upcomingShow',
  LiveReplay: 'liveReplay',
  Review: 'review',
  ThankYou: 'thank-you',
  Clips: 'clips',
} as const;
export type AnyVideoType = WordOf<typeof AnyVideoType>;

/** Where a clip comes from: the seller's phone, or one of two external shop systems. */
export const ClipFileType = { Clips: 'clips', ShopifyClips: 'shopifyClips', zqClips: 'zqClips' } as const;
export type ClipFileType = WordOf<typeof ClipFileType>;

/** A product of a video. The extra fields are set if it is sold in an external shop, and link to it there. */
export interface VideoListing extends Listing {
  shopifyProductInfo?: {
    shopDomain: string;
    productId: string;
    productHandle: string;
    productUrl: string;
  };
  zqProductUrl?: string;
}

interface VideoFields {
  /** Unique in the list that shows the video. */
  key: string;
  id: string;
  author?: Profile;
  createdAt?: Timestamp;
  videoTitle?: string;
  videoDescription?: string;
  videoURL?: string;
  /** The file as it was uploaded. */
  originalVideoURL?: string;
  thumbnailURL?: string;
  /** A short video that serves as the cover. */
  videoCoverUrl?: string;
  gifURL?: string;
  listings?: VideoListing[];
  available?: boolean;
  visibility?: MessageItemWithIdVisibilityEnum;
  /** A clip's processing state: "uploading", "uploaded" or "processed". */
  status?: string;
  /** The home feed item that contained the video. */
  extra?: { feedType: FeedType; feedId: string };
}

interface VideoMessageFields extends VideoFields {
  messageId: string;
  from?: Profile;
  to?: Profile;
  orderId?: string;
  variantId?: string;
  transcodeStatus?: MessageItemWithIdTranscodeStatusEnum;
}

/** A video about an order: a review, or a thank-you to the buyer. */
export type VideoMessageInfo =
  | (VideoMessageFields & {
      type: typeof AnyVideoType.Review;
      emoji?: OrderVideoReviewEmoji;
      upvoteCount?: number;
    })
  | (VideoMessageFields & {
      type: typeof AnyVideoType.ThankYou;
      thankYouType?: MessageThankYouType;
      sellerId?: string;
    });

/** A seller's short clip. */
export interface KesClipVideoInfo extends VideoFields {
  type: typeof AnyVideoType.Clips;
  clipId: string;
  fileType?: ClipFileType;
  /** The base URL of the clip's files. */
  cdnUrl?: string;
  upvoteCount?: number;
}

/** Any video that is shown outside a show's own page, in a feed for example. */
export type AnyVideo =
  | (VideoFields & { type: typeof AnyVideoType.LiveStream; liveStreamId: string })
  | (VideoFields & { type: typeof AnyVideoType.LiveReplay; liveStreamId: string; masterPlaylist: string })
  | (VideoFields & { type: typeof AnyVideoType.UpcomingShow; upcomingShowId: string; startsAt?: Date })
  | VideoMessageInfo
  | KesClipVideoInfo;
