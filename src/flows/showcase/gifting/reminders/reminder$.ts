import { delay, distinctUntilChanged, map } from 'rxjs';
import { ReminderType } from '@/domain/enums/orders';
import { type GiftReminder, isGiftReminder } from '@/flows/showcase/gifting/GiftReminder';
import { collectionDataWithId } from '@/services/cloud';
import { openRemindersQuery } from '@/services/profiles/profileReminders';
import { skipForUnauthenticatedUsers } from '@/services/session/skipForUnauthenticatedUsers';

/** In ms. The animation that celebrates the gift plays first. */
const CELEBRATION = 2000;

/** The signed-in user's oldest gift that is neither accepted nor declined, of those for which `counts` is true. */
export const reminder$ = (counts: (reminder: GiftReminder) => boolean) =>
  skipForUnauthenticatedUsers(
    (uid) =>
      collectionDataWithId(openRemindersQuery(uid, ReminderType.GiftCreated)).pipe(
        map((reminders) => {
          const [oldest] = reminders
            .filter(isGiftReminder)
            .filter(counts)
            .sort((a, b) => a.createdAt.toMillis() - b.createdAt.toMillis());
          return oldest ?? null;
        }),
      ),
    null,
  ).pipe(
    distinctUntilChanged((one, other) => one?.orderInfo.orderId === other?.orderInfo.orderId),
    delay(CELEBRATION),
  );
