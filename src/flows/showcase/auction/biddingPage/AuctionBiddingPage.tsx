import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useCurrentShowAsLiveStreamDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import { useIsHost } from '@/appComponents/currentShow/useIsHost';
import type { AuctionBid, LiveStreamAuction } from '@/domain/auction/LiveStreamAuction';
import { shouldDisplayAuction } from '@/domain/auction/shouldDisplayAuction';
import { useWiredShareFeature } from '@/flows/pdp/content/useWiredShareFeature';
import { useAuctionBidding } from '@/flows/showcase/auction/context/AuctionBiddingContext';
import { useAuctionBids } from '@/flows/showcase/auction/context/useAuctionBids';
import { useAuctionMoment } from '@/flows/showcase/auction/context/useAuctionMoment';
import { useShowCaseContext } from '@/flows/showcase/context/useShowCaseContext';
import { AuctionBiddingPageContent } from './AuctionBiddingPageContent';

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

/** The show's running auction, for whoever may bid. */
const AuctionBiddingPage = () => {
  const { auction, currentBid, expired } = useAuctionMoment();
  const { actions } = useShowCaseContext();
  const isDisplayable = shouldDisplayAuction(auction, currentBid, expired, useIsHost());
  const isFocused = useIsFocused();
  const wasDisplayable = useRef(false);
  useEffect(() => {
    if (isDisplayable) wasDisplayable.current = true;
    // What the winner does on a page above this one is not cut short.
    else if (wasDisplayable.current && isFocused) {
      wasDisplayable.current = false;
      actions.current?.finish();
    }
  }, [isDisplayable, isFocused, actions]);
  return (
    auction && <WiredAuctionBiddingPageContent key={auction.id} auction={auction} lastBid={currentBid} />
  );
};
export default AuctionBiddingPage;
