import { useEffect } from 'react';
import { EMPTY, filter, map, switchMap, timer } from 'rxjs';
import { afterPaying } from '@/appComponents/showSheet/afterPaying';
import { finishFrom } from '@/appComponents/showSheet/finishFrom';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { captureException } from '@/services/errors/captureException';
import { reminderToken$ } from './reminderToken$';

const SCREEN = '_addShippingAddressReminder';
const PAUSE = 1000;

/** Asks for the address that a gift needs, and stops asking once there is one. */
export const AddShippingAddressReminderMonitor = () => {
  const { actions, sheetScreens$ } = useShowCaseContext();
  useEffect(() => {
    // Checks all open pages, as the address form may lie on top of the reminder.
    const isAsking = () =>
      actions.current?.navigator?.getRootState()?.routes.some(({ name }) => name === SCREEN) ?? false;
    const reminders = reminderToken$()
      .pipe(
        switchMap((token) => {
          if (!token) {
            finishFrom(SCREEN, actions);
            return EMPTY;
          }
          return timer(PAUSE).pipe(
            filter(() => !isAsking()),
            map(() => token),
            afterPaying(sheetScreens$),
          );
        }),
      )
      .subscribe({
        next: ({ reminderId }) => actions.current?.present(SCREEN, { reminderId }, { opensByItself: true }),
        error: captureException,
      });
    return () => reminders.unsubscribe();
  }, [actions, sheetScreens$]);
  return null;
};
