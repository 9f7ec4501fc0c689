import { roundTo } from '@/domain/basics/roundTo';
import { incrementsAtPrice } from './incrementsAtPrice';
import type { AuctionBid, LiveStreamAuction } from './LiveStreamAuction';

/** The price to beat. */
export const currentPriceOf = (
  auction: Pick<LiveStreamAuction, 'startingPrice'> | undefined,
  currentBid: Pick<AuctionBid, 'bidPrice'> | undefined,
) => auction && (currentBid?.bidPrice || auction.startingPrice);

/** The increments that the next bidder can choose from, and the default next bid. */
export const nextBidAt = (currentPrice: number | undefined) => {
  const increments = currentPrice ? incrementsAtPrice(currentPrice) : [0];
  const [defaultIncrement = 0] = increments;
  const nextDefaultBidPrice = currentPrice ? roundTo(currentPrice + defaultIncrement) : 0;
  return { increments, defaultIncrement, nextDefaultBidPrice };
};

/** A price that the viewer has set, with the auction and its default next bid at that time. */
export interface ComposedBid {
  price: number;
  auctionId: string | undefined;
  nextDefaultBidPrice: number;
}

/**
 * Returns the composed bid until the auction's price reaches it, or the next auction starts. Without a custom increment
 * it is also dropped as soon as the default next bid changes.
 */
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

/** Returns four higher prices to choose from, the highest first. */
export const quickPricesAbove = (bidPrice: number, increment: number) =>
  [4, 3, 2, 1].map((steps) => bidPrice + steps * increment);
