import { map } from 'rxjs';
import { ReminderType } from '@/domain/enums/orders';
import { isGiftReminder } from '@/flows/showcase/gifting/GiftReminder';
import { collectionDataWithId } from '@/services/cloud';
import { openRemindersQuery } from '@/services/profiles/profileReminders';

/** Gifts from this user that the recipients declined. */
export const declinedGifts$ = (uid: string) =>
  collectionDataWithId(openRemindersQuery(uid, ReminderType.GiftRejected)).pipe(
    map((reminders) => reminders.filter(isGiftReminder)),
  );
