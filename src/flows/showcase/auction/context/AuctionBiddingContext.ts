import { createContext, use } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import type { AuctionBid } from '@/domain/auction/LiveStreamAuction';

export interface AuctionBidding {
  availableForBidding: boolean;
  currentBid: AuctionBid | undefined;
  /** The price to beat. */
  currentPrice: number | undefined;
  defaultIncrement: number;
  increments: number[];
  nextDefaultBidPrice: number;
  /**
   * The latest bid was higher than the next default bid before it, so the price has risen by more than one step. False
   * again once the user has set a price of their own.
   */
  hasLeapt: boolean;
  /** The price that the bid button sends. */
  bidPrice: number;
  increment: number;
  customIncrement: number | undefined;
  isBidding: boolean;
  lastBidError: unknown;
  /** The height of the price entry. Views above the bid button move out of its way. */
  actionSheet: { height: SharedValue<number>; offsetY: SharedValue<number> };
  setBidPrice(price: number): void;
  updateBidPrice(): void;
  resetToNextDefaultBidPrice(): void;
  setCustomIncrement(increment: number | undefined): void;
  /** Never rejects. A failure shows an alert, unless it no longer matters. */
  placeBidAsync(price: number): Promise<void>;
}

export const AuctionBiddingContext = createContext<AuctionBidding | null>(null);
/** Null outside a show room. */
export const useAuctionBidding = () => use(AuctionBiddingContext);
