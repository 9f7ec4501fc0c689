import { combineLatest, distinctUntilChanged, map, startWith } from 'rxjs';
import { ReminderType } from '@/domain/enums/orders';
import { defaultAddress$ } from '@/flows/purchase/context/defaultAddress$';
import { collectionDataWithId } from '@/services/cloud';
import { openRemindersQuery } from '@/services/profiles/profileReminders';
import { skipForUnauthenticatedUsers } from '@/services/session/skipForUnauthenticatedUsers';

interface ReminderToken {
  reminderId: string;
  /** When someone last tried to send a gift, in ms. A new time opens the reminder again. */
  timestamp: number;
}

const addressReminders$ = (uid: string) =>
  collectionDataWithId(openRemindersQuery(uid, ReminderType.GiftRecipientAddressRequired).limit(1));

/** Emits a token while someone wants to send the signed-in user a gift and the user has no address, otherwise null. */
export const reminderToken$ = () =>
  skipForUnauthenticatedUsers(
    (uid) =>
      combineLatest([defaultAddress$(uid), addressReminders$(uid)]).pipe(
        map(([address, [reminder]]): ReminderToken | null =>
          reminder && !address ? { reminderId: reminder.id, timestamp: reminder.updatedAt.toMillis() } : null,
        ),
        startWith(null),
      ),
    null,
  ).pipe(
    distinctUntilChanged(
      (one, other) => one?.reminderId === other?.reminderId && one?.timestamp === other?.timestamp,
    ),
  );
