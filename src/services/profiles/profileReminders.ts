import type { ReminderType } from '@/domain/enums/orders';
import type { ProfileReminder } from '@/domain/order/ProfileReminder';
import { userPrivateProfileDoc } from './userPrivateProfileDoc';

const remindersOf = (uid: string) => userPrivateProfileDoc(uid).collection<ProfileReminder>('reminders');

/** The user's reminders of this type that are still open. */
export const openRemindersQuery = (uid: string, type: ReminderType) =>
  remindersOf(uid).where('type', '==', type).where('processed', '==', false);

export const markReminderProcessed = (uid: string, id: string) =>
  remindersOf(uid).doc(id).update({ processed: true });
