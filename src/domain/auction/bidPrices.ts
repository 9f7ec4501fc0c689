import { roundTo } from '@/domain/basics/roundTo';
import { incrementsAtPrice } from './incrementsAtPrice';
import type { AuctionBid, LiveStreamAuction } from './LiveStreamAuction';

/** The price to beat. */
export const currentPriceOf = (
  auction: Pick<LiveStreamAuction, 'startingPrice'> | undefined,
  currentBid: Pick<AuctionBid, 'bidPrice'> | undefined,
) => auction && (currentBid?.bidPrice || auction.startingPrice);

/** What the next bidder may choose from, and what is asked without a choice. */
export const nextBidAt = (currentPrice: number | undefined) => {
  const increments = currentPrice ? incrementsAtPrice(currentPrice) : [0];
  const [defaultIncrement = 0] = increments;
  const nextDefaultBidPrice = currentPrice ? roundTo(currentPrice + defaultIncrement) : 0;
  return { increments, defaultIncrement, nextDefaultBidPrice };
};

/** A price that the viewer has put together, and what it was put together against. */
export interface ComposedBid {
  price: number;
  auctionId: string | undefined;
  nextDefaultBidPrice: number;
}

/** The composed bid, until it is overtaken; without an increment of the viewer's own only while nothing moves. */
export const keptBid = (
  composed: ComposedBid | undefined,
  now: Omit<ComposedBid, 'price'> & { currentPrice: number | undefined; customIncrement: number | undefined },
) => {
  const isKept =
    composed &&
    composed.auctionId === now.auctionId &&
    composed.price > (now.currentPrice ?? 0) &&
    (now.customIncrement || composed.nextDefaultBidPrice === now.nextDefaultBidPrice);
  return isKept ? composed : undefined;
};

/** Above the next bid, the highest first. */
export const quickPricesAbove = (bidPrice: number, increment: number) =>
  [4, 3, 2, 1].map((steps) => bidPrice + steps * increment);
