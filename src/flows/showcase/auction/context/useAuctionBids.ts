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
  /** The only bid in the list until the others have loaded. */
  currentBid?: AuctionBid;
}

/** Subscribes to the latest bids of an auction. Works only in the room of a live show. */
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

/** Like `useAuctionBids`, with the live auction itself. */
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
