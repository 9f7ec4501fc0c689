import type { Address } from '@/domain/address/Address';
import type { Timestamp } from '@/domain/basics/Timestamp';
import type { ReminderType } from '@/domain/enums/orders';
import type { Listing } from '@/domain/listing/Listing';
import type { Profile } from '@/domain/profile/Profile';

/** A gift as its giver and its receiver hear of it. */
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
  /** Where it will go. The giver never gets to know. */
  shippingAddress?: Address;
  /** The show in which it was given. */
  liveStreamId?: string;
}

/** Something about a gift that waits for the user: `privateProfiles/{uid}/reminders/{id}`. */
export interface ProfileReminder {
  id: string;
  type: ReminderType;
  /** The user has dealt with it. */
  processed: boolean;
  createdAt: Timestamp;
  updatedAt: Timestamp;
  orderInfo?: GiftOrderInfo;
}
