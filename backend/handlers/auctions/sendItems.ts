import { findGiveaway, recordWinnersAnswer } from '@backend/handlers/giveaways/giveawaySteps';
import type { Offer, OrderedItem } from '@backend/handlers/orders/ordersOffer';
import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import { checkVariant, findHostListing, hostOf, requireHost } from '@backend/handlers/shows/hosting';
import type { Account, Documents, Market } from '@backend/market';
import { nameOf, sendPush } from '@backend/pushes/sendPush';
import { refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import type { LiveStreamAuction } from '@/domain/auction/LiveStreamAuction';
import { SendItemStatus, SendItemType } from '@/domain/enums/giveaways';
import { LiveStreamAuctionStatus } from '@/domain/enums/shows';
import type { SendItem } from '@/domain/sendItem/SendItem';
import { isId } from '@/wire/paths';
import { Timestamp } from '@/wire/values';
import type { Stored } from './auctionBids';

/** Sets the status of a send item, and updates the auction or giveaway that it comes from, if any. */
const settle = (market: Market, show: string, id: string, status: SendItemStatus) => {
  const { documents } = market;
  const path = `${show}/sendItems/${id}`;
  documents.update(path, { status });
  const { auctionId, giveawayItemId, toUserId } = documents.get(path) as Stored<SendItem>;
  if (auctionId) documents.update(`${show}/auctions/${auctionId}`, { sendItemStatus: status });
  if (giveawayItemId) {
    const answer = status === SendItemStatus.CONFIRMED ? 'confirm' : 'reject';
    recordWinnersAnswer(market, findGiveaway(documents, show, giveawayItemId), toUserId, answer);
  }
};

/** Returns the item if it was sent to the caller and still waits for an answer; refuses otherwise. */
const findWaiting = (documents: Documents, me: Account | null, show: string, id: string) => {
  const { uid } = requireUser(me);
  const item = isId(id)
    ? (documents.get(`${show}/sendItems/${id}`) as Stored<SendItem> | undefined)
    : undefined;
  if (item?.toUserId !== uid) return refuse('NOT_FOUND', 'This item does not exist.');
  if (item.status === SendItemStatus.CANCELED)
    return refuse('FAILED_PRECONDITION', 'The host has taken this item back.');
  if (item.status !== SendItemStatus.PROCESSING)
    return refuse('FAILED_PRECONDITION', 'This item has been answered already.');
  return item;
};

const showOf = ({ liveStreamId, upcomingShowId }: Pick<OrderedItem, 'liveStreamId' | 'upcomingShowId'>) =>
  liveStreamId ? `liveStreams/${liveStreamId}` : `upcomingShows/${upcomingShowId}`;

/** Returns the offer for a sent item, at the host's price. Undefined if the order isn't for a sent item. */
export const findSentOffer = (
  documents: Documents,
  me: Account | null,
  request: OrderedItem,
): Offer | undefined => {
  const { sendItemId, liveStreamId, listingId, variantId, quantity } = request;
  if (!sendItemId) return undefined;
  const show = showOf(request);
  const item = findWaiting(documents, me, show, sendItemId);
  const isSame =
    item.listingId === listingId && (item.variantId ?? undefined) === variantId && item.quantity === quantity;
  if (!isSame) return refuse('INVALID_ARGUMENT', 'This is not the item that was sent.');
  const host = item.fromUserId;
  return {
    sellerId: host,
    listing:
      findHostListing(documents, { liveStreamId: liveStreamId ?? '', host, listingId }) ?? item.listing,
    price: item.price ?? 0,
    liveStream: documents.get(show),
    liveStreamId,
    isShippingFree: !item.needShippingFee,
  };
};

export const confirmSentItem = (market: Market, request: OrderedItem) => {
  if (request.sendItemId) settle(market, showOf(request), request.sendItemId, SendItemStatus.CONFIRMED);
};

/** Refuses to send an auctioned item to anybody but the winner, or while an earlier offer of it is open or accepted. */
const checkAuction = (documents: Documents, path: string, to: string) => {
  const auction = documents.get(path) as Stored<LiveStreamAuction> | undefined;
  const { CANCELED, REJECTED } = SendItemStatus;
  if (auction?.status !== LiveStreamAuctionStatus.Closed || auction.winnerBid?.userId !== to)
    return refuse('FAILED_PRECONDITION', 'This is not the winner of the auction.');
  const { sendItemStatus } = auction;
  if (sendItemStatus !== 'NONE' && sendItemStatus !== CANCELED && sendItemStatus !== REJECTED)
    return refuse('FAILED_PRECONDITION', 'The winner has got this item already.');
  return auction;
};

/** Returns the free offer if a seller gives away a product of their own; else undefined. */
export const findOwnGift = (
  documents: Documents,
  { uid }: Account,
  { recipientId, sellerId, source, listingId, variantId, ...item }: OrderedItem,
): Offer | undefined => {
  // A product from the store can also be given away during a show.
  const liveStreamId = item.liveStreamId ?? ((source?.type === 'STORE' && source.liveStreamId) || '');
  const isOwn = sellerId === uid && (!liveStreamId || hostOf(documents, liveStreamId) === uid);
  if (!recipientId || !isOwn) return undefined;
  const listing = findHostListing(documents, { liveStreamId, host: uid, listingId });
  if (!listing) return refuse('NOT_FOUND', 'This listing does not exist.');
  checkVariant(listing, variantId);
  return {
    sellerId: uid,
    listing,
    price: 0,
    liveStreamId: liveStreamId || undefined,
    isShippingFree: true,
    isOwnGift: true,
  };
};

export const sendItemHandlers: Handlers = {
  liveStreamSendItemApiControllerCreateSendItem: ({ params, me, market }) => {
    const { documents, accounts } = market;
    const { liveStreamId, createSendItemRequest } = params;
    const { listingId, variantId, quantity, to, price, needShippingFee, auctionId } = createSendItemRequest;
    const host = requireHost(documents, liveStreamId, me);
    const show = `liveStreams/${liveStreamId}`;
    // Checks the account, not the profile: a bidder who has never entered a name has no profile.
    if (!isId(to) || to === host || !accounts.get(to))
      refuse('NOT_FOUND', 'This person is not here any more.');
    if (!(Number.isFinite(price) && price >= 0)) refuse('INVALID_ARGUMENT', 'This is no price.');
    if (!Number.isInteger(quantity) || quantity < 1)
      refuse('INVALID_ARGUMENT', 'Please select the quantity to continue!');
    const auctionPath = auctionId && isId(auctionId) ? `${show}/auctions/${auctionId}` : undefined;
    const auction = auctionPath ? checkAuction(documents, auctionPath, to) : undefined;
    const listing =
      auction?.listingId === listingId
        ? auction.listing
        : findHostListing(documents, { liveStreamId, host, listingId });
    if (!listing) return refuse('NOT_FOUND', 'This listing does not exist.');
    checkVariant(listing, variantId);

    const id = documents.add(`${show}/sendItems`, {
      type: auction ? SendItemType.liveStreamAuction : SendItemType.normal,
      status: SendItemStatus.PROCESSING,
      fromUserId: host,
      fromUser: profileCopy(documents, host),
      toUserId: to,
      toUser: profileCopy(documents, to),
      listing,
      listingId,
      variantId,
      price,
      quantity,
      needShippingFee,
      auctionId: auction && auctionId,
      createdAt: Timestamp.now(),
    });
    if (auctionPath) documents.update(auctionPath, { sendItemStatus: SendItemStatus.PROCESSING });
    sendPush(market, to, {
      title: `${nameOf(documents, host)} is sending you an item`,
      body: listing.name ?? '',
      // A press opens the show, where the offer waits. On a message of the type "receivedASendItem" it does nothing.
      data: { type: 'custom', liveStreamId },
    });
    return { id };
  },

  liveStreamSendItemApiControllerRejectSendItem: ({ params, me, market }) => {
    const show = `liveStreams/${params.liveStreamId}`;
    findWaiting(market.documents, me, show, params.id);
    settle(market, show, params.id, SendItemStatus.REJECTED);
  },

  upcomingShowSendItemApiControllerRejectSendItem: ({ params, me, market }) => {
    const show = `upcomingShows/${params.upcomingShowId}`;
    findWaiting(market.documents, me, show, params.id);
    settle(market, show, params.id, SendItemStatus.REJECTED);
  },
};
