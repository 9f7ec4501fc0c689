import { defer } from 'rxjs';
import { useLiveStreamIdDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import { currentPriceOf } from '@/domain/auction/bidPrices';
import type { AuctionBid, LiveStreamAuction } from '@/domain/auction/LiveStreamAuction';
import { collectionDataWithId, docDataWithId } from '@/services/cloud';
import { useObservable } from '@/services/observables/useObservable';
import { auctionsOf, countedBids } from './auctionQueries';

const LATEST = 10;

interface AuctionBidsOptions {
  auctionId: string;
  startingPrice: number;
  /** Stands alone until the list has come. */
  currentBid?: AuctionBid;
}

/** The latest bids of an auction, live. Only in the room of a live show. */
export const useAuctionBids = ({ auctionId, startingPrice, currentBid }: AuctionBidsOptions) => {
  const liveStreamId = useLiveStreamIdDangerously();
  const bids = useObservable(
    defer(() => collectionDataWithId(countedBids(liveStreamId, auctionId, LATEST))),
    `livestream-${liveStreamId}-auction-${auctionId}-bids`,
    currentBid ? [currentBid] : [],
  );
  const [newest] = bids;
  return { bids, currentPrice: currentPriceOf({ startingPrice }, newest), currentBid: newest, liveStreamId };
};

/** The auction itself as well. */
export const useAuctionWithBids = (given: { auction: LiveStreamAuction; currentBid?: AuctionBid }) => {
  const { id, startingPrice } = given.auction;
  const liveStreamId = useLiveStreamIdDangerously();
  const auction = useObservable(
    defer(() => docDataWithId(auctionsOf(liveStreamId).doc(id))),
    `livestream-${liveStreamId}-auction-${id}`,
    given.auction,
  );
  return { auction, ...useAuctionBids({ auctionId: id, startingPrice, currentBid: given.currentBid }) };
};
