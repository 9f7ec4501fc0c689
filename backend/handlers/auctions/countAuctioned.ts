import type { Documents } from '@backend/market';
import type { LiveStreamAuction } from '@/domain/auction/LiveStreamAuction';
import { SendItemStatus } from '@/domain/enums/giveaways';
import { LiveStreamAuctionExtendSendItemStatus, LiveStreamAuctionStatus } from '@/domain/enums/shows';
import { isTimeUp, newestBid, type Stored } from './auctionBids';

/** Whether somebody can still win the auction, or its winner can still get the item. */
const isOpen = (documents: Documents, path: string) => {
  const auction = documents.get(path) as unknown as Stored<LiveStreamAuction>;
  const { status, sendItemStatus } = auction;
  if (status === LiveStreamAuctionStatus.Canceled) return false;
  // The time may have run out without a bid, while the host hasn't ended the auction yet.
  if (status === LiveStreamAuctionStatus.Ongoing && !newestBid(documents, path, true))
    return !isTimeUp(auction, newestBid(documents, path, false), Date.now());
  return (
    sendItemStatus === LiveStreamAuctionExtendSendItemStatus.NONE ||
    sendItemStatus === SendItemStatus.PROCESSING
  );
};

/** Returns how many pieces of a listing the seller's live shows need for the winners of their auctions. */
export const countAuctioned = (documents: Documents, sellerId: string, listingId: string) =>
  documents
    .list('liveStreams', {
      where: [
        ['primary.userId', '==', sellerId],
        ['primary.status.finished', '==', false],
      ],
    })
    .flatMap(({ id: show }) => {
      const auctions = `liveStreams/${show}/auctions`;
      return documents
        .list(auctions, { where: [['listingId', '==', listingId]] })
        .filter(({ id }) => isOpen(documents, `${auctions}/${id}`));
    }).length;
