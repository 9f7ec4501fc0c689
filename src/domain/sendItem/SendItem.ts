import type { SendItemStatus, SendItemType } from '@/domain/enums/giveaways';
import type { Listing } from '@/domain/listing/Listing';
import type { Profile } from '@/domain/profile/Profile';

/** What a host offers to one viewer, who accepts it by an order or declines it. */
export interface SendItem {
  id: string;
  type: SendItemType;
  status: SendItemStatus;
  fromUserId: string;
  fromUser: Profile;
  toUserId: string;
  /** As it was when the item was sent. */
  listing: Listing;
  listingId: string;
  variantId?: string;
  /** Of one unit, for the receiver. */
  price?: number;
  quantity: number;
  /** The receiver pays the shipping. */
  needShippingFee: boolean;
  auctionId?: string;
  giveawayItemId?: string;
}
