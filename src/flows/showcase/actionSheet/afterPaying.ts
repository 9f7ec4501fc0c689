import { type BehaviorSubject, first, map, switchMap } from 'rxjs';
import type { SheetScreens } from '@/appComponents/showSheet/ShowCaseNavigatorContext';

/** Here a viewer accepts or pays, or types what that takes. */
const PAYING: SheetScreens = [
  '_purchase',
  '_newPayment',
  '_address_create',
  '_guestAccountSmsCode',
  '_confirmReceivedSendItem',
  '_giveaway_confirmReceived',
  '_receiveSendItem',
  '_receivedGift',
  '_addShippingAddressReminder',
  '_sendGiftConfirmation',
  '_tipJarPurchase',
];

export const isPaying = (screens: SheetScreens) => screens.some((screen) => PAYING.includes(screen));

/** Holds back what would open by itself over a payment. Of several, only the latest is kept. */
export const afterPaying = <T>(sheetScreens$: BehaviorSubject<SheetScreens>) =>
  switchMap((value: T) =>
    sheetScreens$.pipe(
      // Somebody else who has waited may just have opened the sheet anew.
      first(() => !isPaying(sheetScreens$.value)),
      map(() => value),
    ),
  );
