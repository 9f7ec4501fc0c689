import { createContext, use } from 'react';
import type { AuctionBidding } from './AuctionBiddingContext';

/** Only the bidding's `actionSheet`, so that views that just make room for it don't re-render with every price. */
export const AuctionBidSheetContext = createContext<AuctionBidding['actionSheet'] | null>(null);
/** Null outside a show room. */
export const useAuctionBidSheet = () => use(AuctionBidSheetContext);
