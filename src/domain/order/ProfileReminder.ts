import type { Address } from '@/domain/address/Address';
import type { Timestamp } from '@/domain/basics/Timestamp';
import type { ReminderType } from '@/domain/enums/orders';
import type { Listing } from '@/domain/listing/Listing';
import type { Profile } from '@/domain/profile/Profile';

/** Details of the gift in a reminder to its giver or receiver. */
export interface GiftOrderInfo {
  orderId: string;
  listingId: string;
  /** The listing as it was when bought. */
  listingSnapshot: Partial<Listing>;
  variantId?: string;
  quantity: number;
  sender: Profile;
  senderId: string;
  sellerId: string;
  recipient: Profile;
  recipientId: string;
  /** Missing for the giver, who isn't allowed to see it. */
  shippingAddress?: Address;
  /** The show in which the gift was given. */
  liveStreamId?: string;
}

/** Something about a gift that the user has to deal with: `privateProfiles/{uid}/reminders/{id}`. */
export interface ProfileReminder {
  id: string;
  type: ReminderType;
  /** Whether the user has dealt with it. */
  processed: boolean;
  createdAt: Timestamp;
  updatedAt: Timestamp;
  orderInfo?: GiftOrderInfo | null;
}
