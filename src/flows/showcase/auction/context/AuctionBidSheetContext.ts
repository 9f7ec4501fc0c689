import { createContext, use } from 'react';
import type { AuctionBidding } from './AuctionBiddingContext';

/** The bidding's `actionSheet` alone: what only makes way for the price entry is not drawn anew with every price. */
export const AuctionBidSheetContext = createContext<AuctionBidding['actionSheet'] | null>(null);
/** Nothing outside a show room. */
export const useAuctionBidSheet = () => use(AuctionBidSheetContext);
