/*
 * Creates and changes the videos that belong to an order, and lists the orders that a user can
 * still review. On creation, the sender's role in the order decides the receiver, the visibility
 * and the kind of thank-you; the request supplies only the purpose, the video and the emoji. The
 * message keeps copies of the listing and of both profiles, so searches can show it without
 * reading the order. hasMessage serves both creation and the list, so the two agree on what has
 * been reviewed.
 */
import {
  findReadableOrder,
  listOrders,
  type StoredOrder,
  showOrderWithRefunds,
} from '@backend/handlers/orders/storedOrders';
import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import type { Documents } from '@backend/market';
import { pushOrderVideo } from '@backend/pushes/orderPushes';
import { badRequest, refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import type { CreateVideoMessageRequest } from '@/api/models/messages';
import { MessagePurpose, MessageThankYouType } from '@/domain/enums/videoMessages';
import { mayReview } from '@/domain/order/orderVideos';
import { Timestamp } from '@/wire/values';
import { findOwnMessage } from './videoMessages';

const MOST_UNREVIEWED = 20;

/**
 * Counts only available messages, so a withdrawn video doesn't block a new one. The purpose is
 * part of the key: the recipient of a gift can send both a review and a thank-you for the same
 * order.
 */
const hasMessage = (documents: Documents, orderId: string, uid: string, purpose: MessagePurpose) =>
  documents.list('messages', {
    where: [
      ['orderId', '==', orderId],
      ['userIdFrom', '==', uid],
      ['purpose', '==', purpose],
      ['available', '==', true],
    ],
  }).length > 0;

/**
 * Accepts only web addresses, so a missing URL or a local one such as "blob:mine" is refused. Both
 * fields start with the same URL.
 */
const videoFields = (videoURL: string | null | undefined) =>
  videoURL && /^https?:\/\//.test(videoURL)
    ? { videoURL, originalVideoURL: videoURL }
    : refuse('INVALID_ARGUMENT', 'The video has not been uploaded.', badRequest('videoURL'));

/** Derives the receiver from the sender's role in the order, whatever the request says. Refuses other users. */
const describeMessage = (uid: string, order: StoredOrder, request: CreateVideoMessageRequest) => {
  const { buyerId = '', sellerId = '', gifting } = order;
  if (request.purpose === MessagePurpose.review)
    return mayReview(uid, order)
      ? { userIdTo: sellerId, emoji: request.emoji, visibility: 'public' }
      : refuse('PERMISSION_DENIED', 'Only whoever has received an order can review it.');
  // Both kinds of thank-you go to the buyer. The sellerId is kept as well, because the receiver
  // doesn't tell whose store the video belongs to, and the search by seller needs it.
  const thanks = { userIdTo: buyerId, sellerId };
  if (uid === gifting?.recipientId)
    return { ...thanks, thankYouType: MessageThankYouType.RecipientToBuyer, visibility: 'private' };
  return uid === sellerId
    ? { ...thanks, thankYouType: MessageThankYouType.SellerToBuyer, visibility: 'public' }
    : refuse('PERMISSION_DENIED', 'Only the seller or the receiver of a gift can send a thank-you.');
};

/** Lets users send and change their reviews and thank-you videos. */
export const orderVideoHandlers: Handlers = {
  messageApiControllerCreateVideoMessage: ({
    params: { createVideoMessageRequest: request },
    me,
    market,
  }) => {
    const { documents } = market;
    const { uid } = requireUser(me);
    const order = findReadableOrder(documents, me, request.orderId);
    // Comes before the check for duplicates, so users without the right role are refused for that
    // reason, whatever has been sent already.
    const message = describeMessage(uid, order, request);
    if (hasMessage(documents, order.id, uid, request.purpose))
      refuse('ALREADY_EXISTS', 'You have already sent a video for this order.');
    const { listingId, listingSnapshot, variantId } = order;
    const id = documents.add('messages', {
      ...message,
      ...videoFields(request.videoURL),
      type: 'orderVideoMessage',
      purpose: request.purpose,
      orderId: order.id,
      order: { listingId, listingSnapshot, variantId },
      userIdFrom: uid,
      userProfileFrom: profileCopy(documents, uid),
      userProfileTo: profileCopy(documents, message.userIdTo),
      // The local backend can't extract a frame from a video, so the product's picture is the thumbnail.
      thumbnailURL: listingSnapshot?.defaultImage,
      transcodeStatus: 'transcode',
      available: true,
      upvoteCount: 0,
      createdAt: Timestamp.now(),
    });
    // The push needs the id of the stored message, so it follows the write.
    pushOrderVideo(market, {
      messageId: id,
      purpose: request.purpose,
      userIdFrom: uid,
      userIdTo: message.userIdTo,
    });
    return { id };
  },

  messageApiControllerPatchVideoMessage: ({ params, me, market: { documents } }) => {
    const { path, message } = findOwnMessage(documents, requireUser(me, params.userId), params.messageId);
    const { updateMask, emoji, videoURL } = params.patchVideoMessageRequest;
    const { order }: { order?: Pick<StoredOrder, 'listingSnapshot'> } = message;
    // The video changes only if the mask names it and the URL differs. Sending the stored URL
    // again leaves the thumbnail as it is.
    const isNewVideo = updateMask.includes('videoURL') && videoURL !== message.videoURL;
    // An empty emoji is ignored, so a patch can replace the emoji but not remove it. A new video
    // passes the same URL check as on creation, and its thumbnail goes back to the product's
    // picture, or to null so that the old one doesn't stay.
    documents.update(path, {
      ...(updateMask.includes('emoji') && emoji && { emoji }),
      ...(isNewVideo && {
        ...videoFields(videoURL),
        thumbnailURL: order?.listingSnapshot?.defaultImage ?? null,
      }),
    });
  },

  messageApiControllerLatestUnreviewedOrders: ({ me, market: { documents } }) => {
    const { uid } = requireUser(me);
    // Filters before cutting, so the limit of 20 applies to orders that await a review and not to
    // the newest orders in general. The messages are searched only for orders that the user may
    // review.
    const orders = listOrders(documents, { order: [['createdAt', 'desc']] })
      .filter(
        (order) => mayReview(uid, order) && !hasMessage(documents, order.id, uid, MessagePurpose.review),
      )
      .slice(0, MOST_UNREVIEWED);
    return { orders: orders.map((order) => showOrderWithRefunds(documents, me, order)) };
  },
};
