import { assertNever } from '@/domain/basics/assertNever';
import { SendItemStatus } from '@/domain/enums/giveaways';
import { LiveStreamAuctionStatus } from '@/domain/enums/shows';
import { priceFormatter } from '@/domain/listing/priceFormatter';
import type { AuctionBid, LiveStreamAuction } from './LiveStreamAuction';

export interface AuctionMoment {
  auction: Pick<LiveStreamAuction, 'status' | 'sendItemStatus'> | undefined;
  currentBid: Pick<AuctionBid, 'userId'> | undefined;
  /** The time is up, and so is the grace period for late bids (`LATE_BID_GRACE`). */
  expired: boolean;
}

export type BidButtonState =
  | { type: 'noAuction' }
  /** The host has ended or cancelled the auction. */
  | { type: 'closed' }
  /** The time is up, and nobody has bid. */
  | { type: 'ended' }
  /** The viewer has the highest bid. */
  | { type: 'leading' }
  | { type: 'open' };

export const bidButtonState = (
  { auction, currentBid, expired }: AuctionMoment,
  me: string | undefined,
): BidButtonState => {
  if (!auction) return { type: 'noAuction' };
  if (auction.status !== LiveStreamAuctionStatus.Ongoing) return { type: 'closed' };
  if (expired && !currentBid) return { type: 'ended' };
  return { type: me && currentBid?.userId === me ? 'leading' : 'open' };
};

export const bidButtonText = (
  state: BidButtonState,
  { bidPrice, collapsed }: { bidPrice: number; collapsed: boolean },
) => {
  switch (state.type) {
    case 'noAuction':
      return '';
    case 'closed':
      return 'Bid Closed';
    case 'ended':
      return 'Bid Ended';
    case 'leading':
      return 'Bid Sent';
    case 'open':
      return collapsed ? 'Bid' : `Bid ${priceFormatter.format(bidPrice)}`;
    default:
      return assertNever(state);
  }
};

/** True for signed-out visitors too: they are asked to sign in when they bid. */
export const isOpenForBids = (moment: AuctionMoment, me: string | undefined) =>
  !moment.expired && bidButtonState(moment, me).type === 'open';

/** True if there is no auction, or it has ended. A bid that arrives here late can still extend it. */
export const isAuctionOver = ({ auction, expired }: Pick<AuctionMoment, 'auction' | 'expired'>) =>
  expired || !auction || auction.status === LiveStreamAuctionStatus.Closed;

/** Also true after an auction with a winner, whose name then replaces the button until they have accepted the item. */
export const isBidButtonShown = ({ auction, currentBid, expired }: AuctionMoment) => {
  if (!auction || auction.status === LiveStreamAuctionStatus.Canceled) return false;
  const isDelivered =
    auction.status === LiveStreamAuctionStatus.Closed && auction.sendItemStatus === SendItemStatus.CONFIRMED;
  return !isDelivered && !(expired && !currentBid);
};
