import { SendItemStatus } from '@/domain/enums/giveaways';
import { LiveStreamAuctionStatus } from '@/domain/enums/shows';
import type { AuctionBid, LiveStreamAuction } from './LiveStreamAuction';

/** An auction whose time ran out without a bid is shown only to its host; a won one until the item is accepted. */
export const shouldDisplayAuction = (
  auction: Pick<LiveStreamAuction, 'status' | 'sendItemStatus'> | undefined,
  currentBid: Pick<AuctionBid, 'id'> | undefined,
  expired: boolean,
  isHost: boolean,
) => {
  if (!auction || auction.status === LiveStreamAuctionStatus.Canceled) return false;
  if (
    auction.status === LiveStreamAuctionStatus.Closed &&
    auction.sendItemStatus === SendItemStatus.CONFIRMED
  )
    return false;
  return currentBid !== undefined || !expired || isHost;
};
