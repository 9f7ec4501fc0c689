import type { VideoMessageItem } from '@/api/models/records';
import { AnyVideoType, type VideoMessageInfo } from '@/domain/anyVideo/AnyVideo';
import { MessagePurpose } from '@/domain/enums/videoMessages';
import type { Listing } from '@/domain/listing/Listing';
import { profileItemToProfile } from './profiles';
import { timestampFromDate } from './timestampFromDate';

/** Converts a video message about an order: a review, or a thank-you. */
export const messageItemToMessage = (message: VideoMessageItem): VideoMessageInfo => {
  const { id, order } = message;
  const from = { ...profileItemToProfile(message.userProfileFrom), id: message.userIdFrom };
  const video = {
    key: id,
    id,
    messageId: id,
    author: from,
    from,
    to: { ...profileItemToProfile(message.userProfileTo), id: message.userIdTo },
    videoURL: message.videoURL,
    originalVideoURL: message.originalVideoURL,
    gifURL: message.gifURL,
    thumbnailURL: message.thumbnailURL,
    available: message.available,
    visibility: message.visibility,
    orderId: message.orderId,
    transcodeStatus: message.transcodeStatus,
    createdAt: timestampFromDate(message.createdAt),
    listings: order?.listingId ? [{ id: order.listingId, ...order.listingSnapshot } as Listing] : undefined,
    variantId: order?.variantId,
  };
  return (message.purpose ?? MessagePurpose.review) === MessagePurpose.review
    ? { ...video, type: AnyVideoType.Review, emoji: message.emoji, upvoteCount: message.upvoteCount }
    : {
        ...video,
        type: AnyVideoType.ThankYou,
        thankYouType: message.thankYouType,
        sellerId: message.sellerId,
      };
};
