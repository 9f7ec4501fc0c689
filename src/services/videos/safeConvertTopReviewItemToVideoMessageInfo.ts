import type { TopReview } from '@/api/models/discovery';
import { AnyVideoType, type VideoMessageInfo } from '@/domain/anyVideo/AnyVideo';
import { storeListingItemToListing } from '@/services/converters/listings';
import { profileItemToProfile } from '@/services/converters/profiles';

const listingsOf = ({ listingId, listingSnapshot, listingDefaultImage }: TopReview) =>
  listingId
    ? [
        storeListingItemToListing({
          id: listingId,
          ...listingSnapshot,
          defaultImage:
            listingDefaultImage ?? listingSnapshot?.defaultImage ?? listingSnapshot?.extraImages?.[0],
        }),
      ]
    : undefined;

export const safeConvertTopReviewItemToVideoMessageInfo = (review: TopReview): VideoMessageInfo => {
  const from = { ...profileItemToProfile(review.userProfileFrom), id: review.userIdFrom };
  return {
    key: review.id,
    id: review.id,
    messageId: review.id,
    type: AnyVideoType.Review,
    author: from,
    from,
    to: { ...profileItemToProfile(review.userProfileTo), id: review.userIdTo },
    videoURL: review.videoURL,
    originalVideoURL: review.originalVideoURL,
    gifURL: review.gifURL,
    thumbnailURL: review.thumbnailURL,
    emoji: review.emoji,
    upvoteCount: review.upvoteCount,
    listings: listingsOf(review),
    available: true,
    visibility: 'public',
    transcodeStatus: 'transcode',
  };
};
