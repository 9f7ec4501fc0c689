import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { useNavBack } from '@/components/navigation/useNavBack';
import { augmentedListingForAuctionBidPrice } from '@/domain/auction/augmentedListingForAuctionBidPrice';
import type { AuctionBid, LiveStreamAuction } from '@/domain/auction/LiveStreamAuction';
import type { LiveStream } from '@/domain/show/LiveStream';
import { auctionsOf, countedBids } from '@/flows/showcase/auction/context/auctionQueries';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { retry } from '@/services/async/retry';
import { usePersistFn } from '@/services/async/usePersistFn';
import { showAlert } from '@/services/errors/showAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

const showType = 'liveShow';
/** The server names the winner soon after the end: it is asked so often, once a second. */
const READS = 15;

const winnerOf = ({ winnerBid, winnerBidId }: LiveStreamAuction): AuctionBid | undefined =>
  winnerBid && winnerBidId ? { ...winnerBid, id: winnerBidId } : undefined;

/** Ends an auction of the host's show in one of its ways. */
export const useEndAuction = (auction: LiveStreamAuction, liveStream: LiveStream, expired: boolean) => {
  const { auctionService } = useServiceFactory();
  const navigation = useShowCaseActionScreensNavigation();
  const navBack = useNavBack();
  const ids = { liveStreamId: liveStream.id, auctionId: auction.id };

  const send = (sold: LiveStreamAuction, winnerBid: AuctionBid) => {
    const { listingId, variantId } = sold;
    navigation.push('_sendItemAuction', {
      listing: {
        ...augmentedListingForAuctionBidPrice(sold.listing, variantId, winnerBid.bidPrice),
        id: listingId,
        requireShipping: true,
      },
      variantId,
      quantity: 1,
      auction: sold,
      winnerBid,
      sellerId: liveStream.primary.userId,
      eventId: liveStream.eventId,
    });
  };
  const sendItem = usePersistFn(async () => {
    const winnerBid = winnerOf(auction);
    if (winnerBid) send(auction, winnerBid);
  });

  const readWinner = async () => {
    const snapshot = await auctionsOf(liveStream.id).doc(auction.id).get({ source: 'server' });
    const data = snapshot.data();
    const sold = data && { ...data, id: auction.id };
    const winnerBid = sold && winnerOf(sold);
    if (!sold || !winnerBid) throw new Error('Oops! Winner bid does not exist after finish');
    return { sold, winnerBid };
  };
  const finish = usePersistFn(async () => {
    if (auction.timer && !expired) {
      showAlert('Cannot finish auction with timer that is still running');
      return;
    }
    AnalyticEvents.default.showcaseSellerAuctionFinishedPressed({ showType });
    await auctionService.liveStreamAuctionApiControllerFinishAuction(ids);
    const { sold, winnerBid } = await retry(readWinner, READS, 'fixed');
    // A host who has gone elsewhere finds "Send Item" here later.
    if (navigation.isFocused()) send(sold, winnerBid);
  });

  const cancel = usePersistFn(async () => {
    AnalyticEvents.default.showcaseSellerAuctionCancelPressed({ showType });
    await auctionService.liveStreamAuctionApiControllerCancelAuction(ids);
    navBack();
  });
  /** For an auction in which the host sees no bid: one that is still on its way here must not be cancelled with it. */
  const endWithoutBid = usePersistFn(async () => {
    // No other query has this limit: to one that is open already, the cloud's SDK answers with what it last knew.
    const { size } = await countedBids(liveStream.id, auction.id, 2).get({ source: 'server' });
    await (size ? finish() : cancel());
  });
  return { finish, cancel, endWithoutBid, sendItem };
};
