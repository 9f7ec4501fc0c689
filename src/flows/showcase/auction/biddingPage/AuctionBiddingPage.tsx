import { useState } from 'react';
import { useCurrentShowAsLiveStreamDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import { useIsHost } from '@/appComponents/currentShow/useIsHost';
import type { AuctionBid, LiveStreamAuction } from '@/domain/auction/LiveStreamAuction';
import { shouldDisplayAuction } from '@/domain/auction/shouldDisplayAuction';
import { useWiredShareFeature } from '@/flows/pdp/content/useWiredShareFeature';
import { useAuctionBidding } from '@/flows/showcase/auction/context/AuctionBiddingContext';
import { useAuctionBids } from '@/flows/showcase/auction/context/useAuctionBids';
import { useAuctionMoment } from '@/flows/showcase/auction/context/useAuctionMoment';
import { AuctionBiddingPageContent } from './AuctionBiddingPageContent';
import { useLeaveWithAuction } from './useLeaveWithAuction';

interface WiredAuctionBiddingPageContentProps {
  auction: LiveStreamAuction;
  lastBid: AuctionBid | undefined;
}

const WiredAuctionBiddingPageContent = ({ auction, lastBid }: WiredAuctionBiddingPageContentProps) => {
  const { id: auctionId, startingPrice, listing } = auction;
  const { bids, currentPrice } = useAuctionBids({ auctionId, startingPrice, currentBid: lastBid });
  const { primary } = useCurrentShowAsLiveStreamDangerously();
  const share = useWiredShareFeature({ sellerId: primary.userId, listing });
  const bidding = useAuctionBidding();
  return (
    bidding && (
      <AuctionBiddingPageContent
        auction={auction}
        lastBid={lastBid}
        currentPrice={currentPrice}
        bids={bids}
        bidding={bidding}
        share={share}
      />
    )
  );
};

/** The page on which viewers bid in the running auction. */
const AuctionBiddingPage = () => {
  const { auction, currentBid, expired } = useAuctionMoment();
  useLeaveWithAuction(shouldDisplayAuction(auction, currentBid, expired, useIsHost()));
  // A canceled auction is gone at once. The page keeps its last content while it closes.
  const [shown, setShown] = useState({ auction, currentBid });
  if (auction && (auction !== shown.auction || currentBid !== shown.currentBid))
    setShown({ auction, currentBid });
  return (
    shown.auction && (
      <WiredAuctionBiddingPageContent
        key={shown.auction.id}
        auction={shown.auction}
        lastBid={shown.currentBid}
      />
    )
  );
};
export default AuctionBiddingPage;
