import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import { requireWelcome } from '@backend/handlers/profiles/storeBlocks';
import { requireAdmission } from '@backend/handlers/shows/admissions';
import { findHostListing, hostOf, requireHost, requireInStock } from '@backend/handlers/shows/hosting';
import { findShow, requireUnfinished } from '@backend/handlers/shows/liveStreams';
import type { Documents } from '@backend/market';
import { badRequest, errorInfo, refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import { ErrorReasons } from '@/api/errors';
import type { StartAuctionRequest } from '@/api/models/shows';
import { currentPriceOf } from '@/domain/auction/bidPrices';
import type { AuctionBid, AuctionTimer, LiveStreamAuction } from '@/domain/auction/LiveStreamAuction';
import { isLongEnough, lowestStartingBid, startingBidProblem } from '@/domain/auction/startingBid';
import { roundTo } from '@/domain/basics/roundTo';
import { LiveStreamAuctionExtendSendItemStatus, LiveStreamAuctionStatus } from '@/domain/enums/shows';
import { priceFormatter } from '@/domain/listing/priceFormatter';
import { Timestamp } from '@/wire/values';
import { isTimeUp, newestBid, type Stored } from './auctionBids';

/** Adds a bid. Refuses it if the auction is over, the user is blocked or the price is too low. */
export const placeBid = (
  documents: Documents,
  auction: string,
  userId: string,
  bidPrice: number,
  now = Date.now(),
) => {
  const stored = documents.get(auction) as Stored<LiveStreamAuction> | undefined;
  if (!stored) return refuse('NOT_FOUND', 'This auction does not exist.');
  const lastBid = newestBid(documents, auction, false);
  if (stored.status !== LiveStreamAuctionStatus.Ongoing || isTimeUp(stored, lastBid, now))
    refuse('FAILED_PRECONDITION', 'This auction is over.');

  const blocked = documents.list(`${auction}/bids`, {
    where: [
      ['userId', '==', userId],
      ['isUserBlocked', '==', true],
    ],
    limit: 1,
  });
  if (blocked.length) refuse('PERMISSION_DENIED', 'You can not bid in this auction.');

  const currentBid = newestBid(documents, auction, true);
  const price = roundTo(Number(bidPrice));
  const toBeat = currentPriceOf(stored, currentBid) ?? 0;
  if (!(price > toBeat && Number.isFinite(price)))
    refuse(
      'FAILED_PRECONDITION',
      `Bid must be higher than ${priceFormatter.format(toBeat)}`,
      errorInfo(ErrorReasons.AUCTION_LOW_BID_PRICE),
    );
  // The newest bid leads, so no two bids may have the same time.
  const createdAt = Timestamp.fromMillis(Math.max(now, (lastBid?.createdAt.toMillis() ?? 0) + 1));
  documents.add(`${auction}/bids`, {
    bidPrice: price,
    userId,
    user: profileCopy(documents, userId),
    createdAt,
    isValid: true,
    isUserBlocked: false,
  } satisfies Stored<AuctionBid>);
};

const readTimer = ({ timer }: StartAuctionRequest): AuctionTimer | undefined => {
  if (!timer) return undefined;
  const { durationSeconds, countdownSeconds } = timer;
  if (!isLongEnough(durationSeconds) || !(countdownSeconds > 0))
    refuse('INVALID_ARGUMENT', 'This auction is too short.', badRequest('timer'));
  return { durationSeconds, countdownSeconds, startAt: Timestamp.now() };
};

export const auctionHandlers: Handlers = {
  commonsApiControllerGetServerTimestamp: () => ({ timestamp: Date.now() }),

  liveStreamAuctionApiControllerStartAuction: ({ params, me, market: { documents } }) => {
    const { liveStreamId, startAuctionRequest } = params;
    const host = requireHost(documents, liveStreamId, me);
    requireUnfinished(findShow(documents, liveStreamId));
    const { listingId } = startAuctionRequest;
    const startingPrice = roundTo(startAuctionRequest.startingPrice);
    const auctions = `liveStreams/${liveStreamId}/auctions`;
    const running = documents.list(auctions, {
      where: [['status', '==', LiveStreamAuctionStatus.Ongoing]],
      limit: 1,
    });
    if (running.length) refuse('FAILED_PRECONDITION', 'Another auction is still running in this show.');

    const listing = findHostListing(documents, { liveStreamId, host, listingId });
    if (!listing) return refuse('NOT_FOUND', 'This listing does not exist.');
    requireInStock(listing);
    // Bid increments depend on the price: they would be $0 for a price of $0.
    if (!(Number.isFinite(startingPrice) && startingPrice > 0))
      refuse('INVALID_ARGUMENT', 'The starting bid must be higher than $0.00.', badRequest('startingPrice'));
    const problem = startingBidProblem(startingPrice, lowestStartingBid(listing));
    if (problem) refuse('INVALID_ARGUMENT', problem.trim(), badRequest('startingPrice'));

    const auction: Stored<LiveStreamAuction> = {
      status: LiveStreamAuctionStatus.Ongoing,
      listing,
      listingId,
      startingPrice,
      timer: readTimer(startAuctionRequest),
      sendItemStatus: LiveStreamAuctionExtendSendItemStatus.NONE,
      createdAt: Timestamp.now(),
    };
    return { id: documents.add(auctions, { ...auction }) };
  },

  liveStreamAuctionApiControllerBid: ({ params, me, market: { documents } }) => {
    const { liveStreamId, auctionId, bidRequest } = params;
    const { uid } = requireUser(me);
    requireUnfinished(findShow(documents, liveStreamId));
    const host = hostOf(documents, liveStreamId);
    if (uid === host) refuse('PERMISSION_DENIED', 'Hosts can not bid in their own show.');
    requireWelcome(documents, host, me);
    requireAdmission(documents, liveStreamId, me);
    placeBid(documents, `liveStreams/${liveStreamId}/auctions/${auctionId}`, uid, bidRequest.bidPrice);
  },
};
