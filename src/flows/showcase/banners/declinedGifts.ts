import type { Timestamp } from '@/domain/basics/Timestamp';
import { ReminderType } from '@/domain/enums/orders';
import type { Profile } from '@/domain/profile/Profile';
import { cloud, collectionDataWithId } from '@/services/cloud';

/** Tells the giver that the recipient did not want the gift. */
export interface DeclinedGift {
  id: string;
  type: typeof ReminderType.GiftRejected;
  processed: boolean;
  createdAt: Timestamp;
  orderInfo: {
    liveStreamId: string;
    orderId: string;
    recipient: Profile;
    listingSnapshot: { defaultImage?: string };
  };
}

const reminders = (uid: string) =>
  cloud.firestore().collection('privateProfiles').doc(uid).collection<DeclinedGift>('reminders');

export const declinedGifts$ = (uid: string) =>
  collectionDataWithId(
    reminders(uid).where('type', '==', ReminderType.GiftRejected).where('processed', '==', false),
  );

export const markDeclinedGiftSeen = (uid: string, id: string) =>
  reminders(uid).doc(id).update({ processed: true });
