import type { SendItemStatus, SendItemType } from '@/domain/enums/giveaways';
import type { Listing } from '@/domain/listing/Listing';
import type { Profile } from '@/domain/profile/Profile';

/** A product that a host offers to one viewer, who either orders it or declines. */
export interface SendItem {
  id: string;
  type: SendItemType;
  status: SendItemStatus;
  fromUserId: string;
  fromUser: Profile;
  toUserId: string;
  /** A copy of the listing, made when the item was sent. */
  listing: Listing;
  listingId: string;
  variantId?: string | null;
  /** What the receiver pays for one unit. */
  price?: number;
  quantity: number;
  /** Whether the receiver pays for shipping. */
  needShippingFee: boolean;
  auctionId?: string;
  giveawayItemId?: string;
}
