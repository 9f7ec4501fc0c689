import { useEffect } from 'react';
import { filter } from 'rxjs';
import { afterPaying } from '@/appComponents/showSheet/afterPaying';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import type { GiftReminder } from '@/flows/showcase/gifting/GiftReminder';
import { captureException } from '@/services/errors/captureException';
import { reminder$ } from './reminder$';

/** Asks the receiver about each gift of this show, one after the other. */
export const ReceiveGiftReminderMonitor = ({ liveStreamId }: { liveStreamId: string }) => {
  const { actions, sheetScreens$ } = useShowCaseContext();
  useEffect(() => {
    const isAsking = ({ id }: GiftReminder) => {
      const route = actions.current?.navigator?.getCurrentRoute();
      return route?.name === '_receivedGift' && route.params.reminder.id === id;
    };
    const gifts = reminder$(({ orderInfo }) => orderInfo.liveStreamId === liveStreamId)
      .pipe(
        filter((reminder) => !reminder || !isAsking(reminder)),
        afterPaying(sheetScreens$),
      )
      .subscribe({
        next: (reminder) => {
          if (reminder) actions.current?.present('_receivedGift', { reminder }, { opensByItself: true });
        },
        error: captureException,
      });
    return () => gifts.unsubscribe();
  }, [actions, sheetScreens$, liveStreamId]);
  return null;
};
