import { AnyVideoType, type VideoMessageInfo } from '@/domain/anyVideo/AnyVideo';
import { MessagePurpose } from '@/domain/enums/videoMessages';
import type { Listing } from '@/domain/listing/Listing';
import type { VideoMessageDocument } from './videoMessageQuery';

/** Converts a stored video message. Treats its video as ready to play, whatever `transcodeStatus` the message has. */
export const orderVideoMessageToInfo = (message: VideoMessageDocument & { id: string }): VideoMessageInfo => {
  const { id, order } = message;
  const from = { id: message.userIdFrom, ...message.userProfileFrom };
  const video = {
    key: id,
    id,
    messageId: id,
    author: from,
    from,
    to: { id: message.userIdTo, ...message.userProfileTo },
    videoURL: message.videoURL,
    originalVideoURL: message.originalVideoURL,
    gifURL: message.gifURL,
    thumbnailURL: message.thumbnailURL,
    available: message.available,
    visibility: message.visibility,
    createdAt: message.createdAt,
    listings: order?.listingId ? [{ id: order.listingId, ...order.listingSnapshot } as Listing] : undefined,
    variantId: order?.variantId,
    orderId: message.orderId,
    transcodeStatus: 'transcode' as const,
  };
  return message.purpose === MessagePurpose.review
    ? { ...video, type: AnyVideoType.Review, emoji: message.emoji, upvoteCount: message.upvoteCount }
    : {
        ...video,
        type: AnyVideoType.ThankYou,
        thankYouType: message.thankYouType,
        sellerId: message.sellerId,
      };
};
