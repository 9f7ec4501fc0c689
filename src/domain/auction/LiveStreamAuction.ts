import type { Timestamp } from '@/domain/basics/Timestamp';
import type { SendItemStatus } from '@/domain/enums/giveaways';
import type { LiveStreamAuctionExtendSendItemStatus, LiveStreamAuctionStatus } from '@/domain/enums/shows';
import type { Listing } from '@/domain/listing/Listing';
import type { Profile } from '@/domain/profile/Profile';

export interface AuctionBid {
  id: string;
  bidPrice: number;
  userId: string;
  user: Profile;
  /** Shown in place of the bidder's avatar. */
  nftImageUrl?: string;
  createdAt: Timestamp;
  /** False once the host has removed the bid. */
  isValid: boolean;
  isUserBlocked: boolean;
}

export interface AuctionTimer {
  durationSeconds: number;
  /** A bid near the end extends the auction, to leave at least this long for a higher one. */
  countdownSeconds: number;
  startAt: Timestamp;
}

export interface LiveStreamAuction {
  id: string;
  status: LiveStreamAuctionStatus;
  /** A copy of the product from the start of the auction. */
  listing: Listing;
  listingId: string;
  variantId?: string | null;
  startingPrice: number;
  /** Missing if the host ends the auction by hand. */
  timer?: AuctionTimer;
  sendItemStatus: LiveStreamAuctionExtendSendItemStatus | SendItemStatus;
  winnerBid?: AuctionBid;
  winnerBidId?: string;
  createdAt: Timestamp;
}
