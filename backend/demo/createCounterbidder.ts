import { placeBid } from '@backend/handlers/auctions/auctions';
import type { Market } from '@backend/market';
import { currentPriceOf, nextBidAt } from '@/domain/auction/bidPrices';
import type { AuctionBid, LiveStreamAuction } from '@/domain/auction/LiveStreamAuction';

const bidders = ['wren', 'tomas', 'marcus'];
/** After this many counterbids the seeded bidders let the visitor keep the lead. */
const MAX_COUNTERBIDS = 4;

/** Returns a function that outbids a real user in a seeded show's auction, as one of the seeded users. */
export const createCounterbidder = (
  { documents, channels }: Pick<Market, 'documents' | 'channels'>,
  show: string,
) => {
  const auction = `liveStreams/${show}/auctions/${show}-auction`;
  let counterbids = 0;
  return () => {
    if (!channels.hasMembers(`comments-${show}`)) {
      counterbids = 0;
      return;
    }
    const running = documents.get(auction) as LiveStreamAuction | undefined;
    const [top] = documents.list(`${auction}/bids`, { order: [['createdAt', 'desc']], limit: 1 });
    const bid = top?.data as AuctionBid | undefined;
    const bidder = bidders[counterbids % bidders.length];
    if (running?.status !== 'ONGOING' || counterbids === MAX_COUNTERBIDS) return;
    if (!bid || !bidder || bidders.includes(bid.userId)) return;
    counterbids += 1;
    placeBid(documents, auction, bidder, nextBidAt(currentPriceOf(running, bid)).nextDefaultBidPrice);
  };
};
