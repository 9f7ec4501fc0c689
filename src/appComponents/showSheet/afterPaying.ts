import { type BehaviorSubject, first, map, switchMap } from 'rxjs';
import type { SheetScreens } from './ShowCaseNavigatorContext';

/** Here somebody accepts or pays, or types what that takes. */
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

/** Who has just paid reads that first. */
const RESULTS: SheetScreens = [
  '_purchaseSuccess',
  '_guestAccountCreationSuccess',
  '_sendGiftSuccess',
  '_tipJarSuccess',
];

export const isResult = (screen: SheetScreens[number] | undefined) =>
  screen !== undefined && RESULTS.includes(screen);

/** Nothing opens by itself over these pages. */
export const isPaying = (screens: SheetScreens) =>
  isResult(screens.at(-1)) || screens.some((screen) => PAYING.includes(screen));

/** A result takes the place of what it has ended: whoever went back there could pay once more. */
export const withoutPaid = <Stack extends { routes: { name: string }[] }>(stack: Stack): Stack => {
  const names = stack.routes.map(({ name }) => name) as SheetScreens[number][];
  const result = names.length - 1;
  const start = names.findLastIndex((name, index) => index < result && !PAYING.includes(name)) + 1;
  if (!isResult(names[result]) || start === result) return stack;
  const routes = stack.routes.filter((_, index) => index < start || index === result);
  return { ...stack, routes, index: start };
};

/** What stands in the sheet after each change. An earlier listener may have opened a page on hearing of it: that counts. */
export const openScreens$ = (sheetScreens$: BehaviorSubject<SheetScreens>) =>
  sheetScreens$.pipe(map(() => sheetScreens$.value));

/** Holds back what would open by itself over a payment or its result. Of several, only the latest is kept. */
export const afterPaying = <T>(sheetScreens$: BehaviorSubject<SheetScreens>) =>
  switchMap((value: T) =>
    openScreens$(sheetScreens$).pipe(
      first((screens) => !isPaying(screens)),
      map(() => value),
    ),
  );
