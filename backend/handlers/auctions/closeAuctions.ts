import type { Documents } from '@backend/market';
import type { AuctionBid, LiveStreamAuction } from '@/domain/auction/LiveStreamAuction';
import { LiveStreamAuctionStatus } from '@/domain/enums/shows';
import { isTimeUp, newestBid, type Stored } from './auctionBids';

export const closeWithWinner = (
  documents: Documents,
  auction: string,
  { id: winnerBidId, ...winnerBid }: AuctionBid,
) => documents.update(auction, { status: LiveStreamAuctionStatus.Closed, winnerBid, winnerBidId });

/** Ends a finished show's auctions: the leading bidder wins if the time is up, else the auction is cancelled. */
export const closeAuctions = (documents: Documents, show: string) => {
  const running = documents.list(`${show}/auctions`, {
    where: [['status', '==', LiveStreamAuctionStatus.Ongoing]],
  });
  for (const { id, data } of running) {
    const path = `${show}/auctions/${id}`;
    const isDecided = isTimeUp(
      data as unknown as Stored<LiveStreamAuction>,
      newestBid(documents, path, false),
      Date.now(),
    );
    const leader = newestBid(documents, path, true);
    if (isDecided && leader) closeWithWinner(documents, path, leader);
    else documents.update(path, { status: LiveStreamAuctionStatus.Canceled });
  }
};
