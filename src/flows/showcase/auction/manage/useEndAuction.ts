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
/** How many times to look for the winner, once a second: the server determines it shortly after the end. */
const READS = 15;

const winnerOf = ({ winnerBid, winnerBidId }: LiveStreamAuction): AuctionBid | undefined =>
  winnerBid && winnerBidId ? { ...winnerBid, id: winnerBidId } : undefined;

/** The ways to end an auction, and to send the item to its winner. */
export const useEndAuction = (auction: LiveStreamAuction, liveStream: LiveStream, expired: boolean) => {
  const { auctionService } = useServiceFactory();
  const navigation = useShowCaseActionScreensNavigation();
  const navBack = useNavBack();
  const ids = { liveStreamId: liveStream.id, auctionId: auction.id };

  const send = (sold: LiveStreamAuction, winnerBid: AuctionBid) => {
    const { listingId } = sold;
    const variantId = sold.variantId ?? undefined;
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
    // If the host has left this page, they find "Send Item" here later.
    if (navigation.isFocused()) send(sold, winnerBid);
  });

  const cancel = usePersistFn(async () => {
    AnalyticEvents.default.showcaseSellerAuctionCancelPressed({ showType });
    await auctionService.liveStreamAuctionApiControllerCancelAuction(ids);
    navBack();
  });
  /** For an auction that seems to have no bids. Asks the server first, so that a bid still on its way isn't lost. */
  const endWithoutBid = usePersistFn(async () => {
    // The limit of 2 makes this a new query: for one that is open already, the cloud's SDK would return the last known
    // data.
    const { size } = await countedBids(liveStream.id, auction.id, 2).get({ source: 'server' });
    await (size ? finish() : cancel());
  });
  return { finish, cancel, endWithoutBid, sendItem };
};
