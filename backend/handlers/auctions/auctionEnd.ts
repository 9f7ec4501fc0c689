import { requireHost } from '@backend/handlers/shows/hosting';
import type { Documents } from '@backend/market';
import { refuse } from '@backend/rest/refusal';
import type { Handlers } from '@backend/rest/router';
import type { LiveStreamAuction } from '@/domain/auction/LiveStreamAuction';
import { SendItemStatus } from '@/domain/enums/giveaways';
import { LiveStreamAuctionStatus } from '@/domain/enums/shows';
import { newestBid, type Stored } from './auctionBids';
import { closeWithWinner } from './closeAuctions';

interface AuctionIds {
  liveStreamId: string;
  auctionId: string;
}

const findAuction = (documents: Documents, { liveStreamId, auctionId }: AuctionIds) => {
  const path = `liveStreams/${liveStreamId}/auctions/${auctionId}`;
  const stored = documents.get(path) as Stored<LiveStreamAuction> | undefined;
  return { path, auction: stored ?? refuse('NOT_FOUND', 'This auction does not exist.') };
};

const findRunning = (documents: Documents, ids: AuctionIds) => {
  const { path, auction } = findAuction(documents, ids);
  if (auction.status !== LiveStreamAuctionStatus.Ongoing)
    refuse('FAILED_PRECONDITION', 'This auction is over.');
  return path;
};

export const auctionEndHandlers: Handlers = {
  liveStreamAuctionApiControllerFinishAuction: ({ params, me, market: { documents } }) => {
    requireHost(documents, params.liveStreamId, me);
    const path = findRunning(documents, params);
    const winner = newestBid(documents, path, true);
    if (!winner) return refuse('FAILED_PRECONDITION', 'Nobody has bid in this auction.');
    closeWithWinner(documents, path, winner);
  },

  liveStreamAuctionApiControllerCancelAuction: ({ params, me, market: { documents } }) => {
    requireHost(documents, params.liveStreamId, me);
    const { path, auction } = findAuction(documents, params);
    const { status, sendItemStatus } = auction;
    const isSent =
      sendItemStatus === SendItemStatus.PROCESSING || sendItemStatus === SendItemStatus.CONFIRMED;
    if (status === LiveStreamAuctionStatus.Canceled || isSent)
      refuse('FAILED_PRECONDITION', 'This auction can not be cancelled any more.');
    documents.update(path, { status: LiveStreamAuctionStatus.Canceled });
  },

  liveStreamAuctionApiControllerInvalidateBid: ({ params, me, market: { documents } }) => {
    requireHost(documents, params.liveStreamId, me);
    const bid = `${findRunning(documents, params)}/bids/${params.bidId}`;
    if (!documents.has(bid)) refuse('NOT_FOUND', 'This bid does not exist.');
    documents.update(bid, { isValid: false });
  },

  liveStreamAuctionApiControllerBlockUser: ({ params, me, market: { documents } }) => {
    requireHost(documents, params.liveStreamId, me);
    const bids = `${findRunning(documents, params)}/bids`;
    const { userId } = params.blockUserRequest;
    for (const { id } of documents.list(bids, { where: [['userId', '==', userId]] }))
      documents.update(`${bids}/${id}`, { isUserBlocked: true });
  },
};
