import { useOnPromise } from '@/components/actions/useOnPromise';
import type { AuctionBid } from '@/domain/auction/LiveStreamAuction';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/** Lets the host remove a bid, or block a user with all their bids. */
export const useRuleBids = (ids: { liveStreamId: string; auctionId: string }) => {
  const { auctionService } = useServiceFactory();
  const remove = useOnPromise(({ id: bidId }: AuctionBid) =>
    auctionService.liveStreamAuctionApiControllerInvalidateBid({ ...ids, bidId }),
  );
  const block = useOnPromise(({ userId }: AuctionBid) =>
    auctionService.liveStreamAuctionApiControllerBlockUser({ ...ids, blockUserRequest: { userId } }),
  );
  return { loading: remove.loading || block.loading, remove: remove.onPromise, block: block.onPromise };
};
