import { type BehaviorSubject, first, map, switchMap } from 'rxjs';
import type { SheetScreens } from './ShowCaseNavigatorContext';

/** Screens on which the user pays or accepts something, or enters the details for it. */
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
  '_sendItemConfirmation',
  '_tipJarPurchase',
];

/** Screens that confirm what the user has just done: nothing may cover them. */
const RESULTS: SheetScreens = [
  '_purchaseSuccess',
  '_guestAccountCreationSuccess',
  '_sendGiftSuccess',
  '_tipJarSuccess',
];

export const isResult = (screen: SheetScreens[number] | undefined) =>
  screen !== undefined && RESULTS.includes(screen);

/** Whether the user is paying or reading the result. Nothing may open by itself then. */
export const isPaying = (screens: SheetScreens) =>
  isResult(screens.at(-1)) || screens.some((screen) => PAYING.includes(screen));

/** Removes the payment's screens from below its result: a user who went back to them could pay again. */
export const withoutPaid = <Stack extends { routes: { name: string }[] }>(stack: Stack): Stack => {
  const names = stack.routes.map(({ name }) => name) as SheetScreens[number][];
  const result = names.length - 1;
  const start = names.findLastIndex((name, index) => index < result && !PAYING.includes(name)) + 1;
  if (!isResult(names[result]) || start === result) return stack;
  const routes = stack.routes.filter((_, index) => index < start || index === result);
  return { ...stack, routes, index: start };
};

/**
 * Emits the sheet's open screens after each change. It reads the current value instead of the emitted one, because an
 * earlier subscriber may already have opened another screen.
 */
export const openScreens$ = (sheetScreens$: BehaviorSubject<SheetScreens>) =>
  sheetScreens$.pipe(map(() => sheetScreens$.value));

/** Delays each value until the user isn't paying any more. If several are waiting, only the latest is emitted. */
export const afterPaying = <T>(sheetScreens$: BehaviorSubject<SheetScreens>) =>
  switchMap((value: T) =>
    openScreens$(sheetScreens$).pipe(
      first((screens) => !isPaying(screens)),
      map(() => value),
    ),
  );
