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
  /** What the bid button sends. */
  bidPrice: number;
  increment: number;
  customIncrement: number | undefined;
  isBidding: boolean;
  lastBidError: unknown;
  /** How far the price entry reaches up: what stands above the bid button moves out of its way. */
  actionSheet: { height: SharedValue<number>; offsetY: SharedValue<number> };
  setBidPrice(price: number): void;
  updateBidPrice(): void;
  resetToNextDefaultBidPrice(): void;
  setCustomIncrement(increment: number | undefined): void;
  /** Shows a refusal by itself, and never fails. */
  placeBidAsync(price: number): Promise<void>;
}

export const AuctionBiddingContext = createContext<AuctionBidding | null>(null);
/** Nothing outside a show room. */
export const useAuctionBidding = () => use(AuctionBiddingContext);
