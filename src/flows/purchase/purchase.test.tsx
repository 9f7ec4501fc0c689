import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import AsyncStorage from '@react-native-async-storage/async-storage';
import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import { type ComponentType, type PropsWithChildren, Suspense } from 'react';
import { Alert, AppState } from 'react-native';
import { Subject } from 'rxjs';
import { APIErrorWrapper } from '@/api/errors';
import type { CreateOrderDtoV2 } from '@/api/models/orders';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { ShowCaseNavigatorProvider } from '@/appComponents/showSheet/ShowCaseNavigatorProvider';
import ConfirmationPageContent from '@/components/modals/ConfirmationPageContent';
import { centerModalOption } from '@/components/modals/centerModalOption';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { sampleAddress } from '@/domain/address/sampleAddress';
import { ShippingMode } from '@/domain/enums/shows';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import type { ShowEvent } from '@/domain/show/ShowEvent';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { sleep } from '@/services/async/sleep';
import { touches$ } from '@/services/async/userActivity$';
import { provideCloud } from '@/services/cloud';
import { captureException } from '@/services/errors/captureException';
import { ObservableResourceHolderProvider } from '@/services/observables/ObservableResourceHolderProvider';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { pollForAWhile } from '@/services/rest/pollForAWhile';
import { unconfirmedRequests } from '@/services/rest/unconfirmedRequests';
import { openRooms$ } from '@/services/video/onAir$';
import type { PurchaseContext } from './context/PurchaseContext';
import { GuestCheckoutPhoneNumberCell } from './guest/GuestCheckoutPhoneNumberCell';
import { guestCleared, useClearGuestUser, useClearGuestUserOnUnmounted } from './guest/useClearGuestUser';
import { type UntrackedOrder, withRequestTrackingID } from './order/withRequestTrackingID';
import { PurchaseScreens } from './PurchaseScreens';
import { usePurchasePreview } from './preview/usePurchasePreview';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
jest.mock('@/appComponents/analytics/useTrackZqEvent', () => ({ useTrackZqEvent: () => () => {} }));
// Skips the automatic retries after a lost response, unless a test mocks them otherwise.
jest.mock('@/services/rest/pollForAWhile', () => ({ pollForAWhile: jest.fn(async () => undefined) }));
jest.mock('@/services/errors/captureException', () => ({ captureException: jest.fn() }));
// React Navigation warns about the callbacks in the route params.
jest.spyOn(console, 'warn').mockImplementation();
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});

// A receipt counts as read only while the app is in the foreground.
AppState.currentState = 'active';

const hub = createHub();
const { documents, accounts } = hub;
const window = provideCloud(openClient(hub));
routeFetchToHub(hub);
const answer = globalThis.fetch;
const { now } = Date;
/** How many minutes the device's clock is ahead. */
let minutesLater = 0;
Date.now = () => now() + minutesLater * 60_000;

/** Delays requests to this path. Returns functions that send them, in any order. */
const hold = (path: string) => {
  const waiting: (() => void)[] = [];
  globalThis.fetch = async (input, init) => {
    if (String(input).endsWith(path)) await new Promise<void>((resolve) => waiting.push(resolve));
    return answer(input, init);
  };
  return waiting;
};
/** Waits until `hold` has delayed this many requests. */
const caught = (waiting: unknown[], count = 1) => waitFor(() => expect(waiting).toHaveLength(count));

/** Requests to this path reach the server, but their responses are lost. */
const loseAnswers = (path: string) => {
  globalThis.fetch = async (input, init) => {
    const response = await answer(input, init);
    if (String(input).endsWith(path)) throw new TypeError('offline');
    return response;
  };
};

const seller = { id: 'ines', firstName: 'Ines', storeFrontName: 'Kiln & Co' };
const liveStream = { id: 'kiln', title: 'Kiln', primary: { userId: 'ines', profile: seller } };
const mug = { name: 'Mug', price: 20, quantity: 3 };
const home = { ...sampleAddress, state: 'TX', compareHash: 'home' };
const visa = { id: 'visa', type: 'Visa', last4digits: '4242', stripePaymentMethodId: 'pm_1' };
const context: PurchaseContext = {
  storeId: 'ines',
  storeName: 'Kiln & Co',
  listing: { ...mug, id: 'mug', requireShipping: true },
  quantity: 1,
  coupons: [],
  usableCoupons: [],
  shippingAddress: home,
  paymentMethod: { type: 'creditCard', card: visa },
  shippingModes: ['shipping'],
  activeShippingMode: 'shipping',
  isPickupOnly: false,
};

const followingPages = [
  '_purchaseSuccess',
  '_purchaseFailed',
  '_purchaseSoldOut',
  '_guestAccountSmsCode',
  '_guestAccountCreationSuccess',
] as const;
const Stack = createStackNavigator();
const container = createNavigationContainerRef();
const Nothing = () => null;
const Confirmation = wrapNavigatorScreen(ConfirmationPageContent, centerModalOption);
const Waiting = ({ children }: PropsWithChildren) => <Suspense>{children}</Suspense>;
const open = (
  Purchase: ComponentType = PurchaseScreens._purchase,
  changes: Partial<PurchaseContext> = {},
  show: CurrentShow = CurrentShow.LiveShow.create(liveStream as unknown as LiveStream),
) => {
  const params = { context: { ...context, ...changes } };
  const routes = [{ name: 'product' }, { name: '_purchase', params }];
  return render(
    <ObservableResourceHolderProvider namespace="">
      <ServiceFactoryProvider>
        <CurrentShowProvider show={show}>
          <ShowCaseNavigatorProvider>
            <NavigationContainer ref={container} initialState={{ index: 1, routes }}>
              <Stack.Navigator screenOptions={{ animation: 'none' }} screenLayout={Waiting}>
                <Stack.Screen name="product" component={Nothing} />
                <Stack.Screen name="code" component={Nothing} />
                <Stack.Screen name="_confirmation" component={Confirmation} />
                <Stack.Screen name="_purchase" component={Purchase} />
                {followingPages.map((name) => (
                  <Stack.Screen key={name} name={name} component={PurchaseScreens[name]} />
                ))}
              </Stack.Navigator>
            </NavigationContainer>
          </ShowCaseNavigatorProvider>
        </CurrentShowProvider>
      </ServiceFactoryProvider>
    </ObservableResourceHolderProvider>,
  );
};
const pages = () => container.getRootState()?.routes.map(({ name }) => name);
const orders = () => documents.list('orders').length;
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const settle = (time = 60) => act(() => sleep(time));
const thanks = "Thank you for your purchase. You're all set!";
/** Waits until the receipt has been in view for long enough to count as read. */
const read = async () => {
  const markRead = jest.spyOn(unconfirmedRequests, 'see').mockClear();
  await waitFor(() => expect(markRead).toHaveBeenCalled(), { timeout: 4000 });
  await settle();
};
const see = async (text: string) => {
  while (!screen.queryByText(text)) await settle(20);
  await settle();
};
const goBack = () =>
  act(async () => {
    container.goBack();
    await sleep(60);
  });

// Loading the pages' code takes longer than a test waits.
beforeAll(async () => {
  await import('./preview/PurchasePreviewPageContent');
  await import('./result/PurchaseSuccessPageContent');
}, 30_000);
beforeEach(async () => {
  globalThis.fetch = answer;
  minutesLater = 0;
  // Otherwise an order of an earlier test whose receipt was not read would still count as unseen.
  await AsyncStorage.clear();
  jest.clearAllMocks();
  for (const uid of ['ann', 'ines']) accounts.put({ uid });
  for (const { id } of documents.list('orders')) documents.delete(`orders/${id}`);
  documents.set('config/public_config', {});
  documents.set('profiles/ann', { firstName: 'Ann', lastName: 'Lee' });
  documents.set('privateProfiles/ann', {});
  documents.set('profiles/ines', seller);
  documents.set('stores/ines', { name: 'Kiln & Co', profile: seller });
  documents.set('payments/ann/creditCards/visa', visa);
  documents.set('liveStreams/kiln', liveStream);
  documents.set('liveStreams/kiln/listings/mug', mug);
  await window.auth.signInWithCustomToken(accounts.customToken('ann'));
});
afterEach(() => act(() => window.auth.signOut()));

test('two quick presses create one order, and the receipt replaces the checkout', async () => {
  open();
  await see('$26.65');
  const answers = hold('/v2/orders');
  press('Confirm');
  press('Confirm');
  await caught(answers);
  await settle();
  expect(answers).toHaveLength(1);
  await act(async () => container.dispatch(StackActions.push('code')));
  await act(async () => answers[0]?.());
  await see('1st Purchase!');
  expect(screen.getByText('Your Order# 1001')).toBeTruthy();
  expect([pages(), orders()]).toEqual([['product', '_purchaseSuccess'], 1]);
});

test.each([
  ['the flat rate', null, '$26.65', /^Flat rate shipping unlocked! /],
  ['its own fee of $0', 0, '$21.65', 'Thank you for your Kiln & Co purchase. You’re all set!'],
])(
  'the receipt of a live show offers to bundle orders only at the flat rate: %s',
  async (_, shippingFee, total, text) => {
    documents.update('stores/ines', { shippingFee });
    open();
    await see(total);
    press('Confirm');
    await see('Your Order# 1001');
    expect(screen.getByText(text)).toBeTruthy();
  },
);

test.each([
  ['has left the first checkout for another one', true],
  ['has opened another checkout over the first one', false],
])('a buyer who %s stays there when the first order is paid', async (_, hasLeft) => {
  const front = () => container.getRootState()?.routes.at(-1)?.key;
  const product = renderHook(useClearGuestUserOnUnmounted);
  open();
  await see('$26.65');
  const answers = hold('/v2/orders');
  press('Confirm');
  await caught(answers);
  if (hasLeft) await goBack();
  await act(async () => container.dispatch(StackActions.push('_purchase', { context })));
  const newer = front();
  await act(async () => answers[0]?.());
  while (!orders()) await settle(20);
  await waitFor(() => expect(pages()).toEqual(['product', '_purchase']));
  await settle();
  expect(front()).toBe(newer);
  expect(alert).not.toHaveBeenCalled();
  product.unmount();
  await waitFor(() => expect(alert.mock.calls[0]?.slice(0, 2)).toEqual(['Mug', thanks]));
});

test('outside a live show, the receipt of a late order opens immediately, even over another receipt', async () => {
  open();
  await see('$26.65');
  const answers = hold('/v2/orders');
  press('Confirm');
  await caught(answers);
  await goBack();
  const other = { type: 'sendItemSuccess', listing: mug, sentTo: seller };
  await act(async () => container.dispatch(StackActions.push('_purchaseSuccess', other)));
  await act(async () => answers[0]?.());
  await see('Your Order# 1001');
  expect(pages()).toEqual(['product', '_purchaseSuccess']);
});

test('two simultaneous orders of the same product share a tracking ID, and only one of them counts as new', async () => {
  const order = { sellerId: 'ines', listingId: 'mug', quantity: 1 } as UntrackedOrder;
  const place = () => withRequestTrackingID(order, async ({ requestTrackingID }) => requestTrackingID);
  const [first, second] = await Promise.all([place(), place()]);
  expect([first, second]).toMatchObject([
    { isFromEarlierTry: false },
    { order: first.order, isFromEarlierTry: true },
  ]);
});

test('a retry that the server refuses still succeeds if an earlier attempt has created the order', async () => {
  const order = { sellerId: 'ines', listingId: 'mug', quantity: 1 } as UntrackedOrder;
  const arrive = async ({ requestTrackingID }: CreateOrderDtoV2) => {
    documents.set('orders/1', { buyerId: 'ann', requestTrackingID });
    throw new TypeError('offline');
  };
  await expect(withRequestTrackingID(order, arrive)).rejects.toThrow('offline');
  const refuse = () => Promise.reject(new APIErrorWrapper('RESOURCE_EXHAUSTED', 'Too many requests'));
  expect(await withRequestTrackingID(order, refuse)).toMatchObject({
    order: undefined,
    isFromEarlierTry: true,
  });
});

/** Starts two attempts at the same purchase. Each request waits for the test to call its `answer`. */
const pressTwice = async (variantId: string) => {
  const order = { sellerId: 'ines', listingId: 'mug', quantity: 1, variantId } as UntrackedOrder;
  const sent: { id: string; answer: (refusal?: Error) => void }[] = [];
  const place = () =>
    withRequestTrackingID(
      order,
      ({ requestTrackingID: id }) =>
        new Promise<void>((resolve, reject) => {
          sent.push({ id, answer: (refusal) => (refusal ? reject(refusal) : resolve()) });
        }),
    );
  const presses = [place(), place()];
  await waitFor(() => expect(sent).toHaveLength(2));
  return { sent, place, presses };
};
const tooMany = new APIErrorWrapper('RESOURCE_EXHAUSTED', 'Too many requests');

test.each([0, 1])(
  'if press %i is refused while the other one is pending, the next press still uses the same tracking ID',
  async (refused) => {
    const { sent, place, presses } = await pressTwice(`${refused}`);
    sent[refused]?.answer(tooMany);
    await expect(presses[refused]).rejects.toThrow('Too many requests');
    const third = place();
    await waitFor(() => expect(sent).toHaveLength(3));
    expect(new Set(sent.map(({ id }) => id)).size).toBe(1);
    for (const { answer } of sent) answer();
    await Promise.all([presses[1 - refused], third]);
  },
);

test.each([0, 1])(
  'a late refusal of press %i does not discard the order that the other press has created',
  async (refused) => {
    const { sent, place, presses } = await pressTwice(`late ${refused}`);
    sent[1 - refused]?.answer();
    await presses[1 - refused];
    sent[refused]?.answer(tooMany);
    expect(await presses[refused]).toMatchObject({ isFromEarlierTry: true });
    const third = place();
    await waitFor(() => expect(sent).toHaveLength(3));
    expect(new Set(sent.map(({ id }) => id)).size).toBe(1);
    sent[2]?.answer();
    await third;
  },
);

test.each([
  ['refusal', tooMany],
  ['connection error', new TypeError('offline')],
])(
  'after a late %s, a press still reports the order that another press has created',
  async (what, failure) => {
    const { sent, presses } = await pressTwice(what);
    sent[1]?.answer();
    await (await presses[1])?.onSeen();
    sent[0]?.answer(failure);
    expect(await presses[0]).toMatchObject({ isFromEarlierTry: true });
  },
);

test('an attempt after a lost response keeps the tracking ID, and one after a declined card gets a new one', async () => {
  const order = { sellerId: 'ines', listingId: 'mug', quantity: 2 } as UntrackedOrder;
  const ids: string[] = [];
  const declined = new APIErrorWrapper('FAILED_PRECONDITION', 'Your card was declined');
  for (const failure of [new TypeError('offline'), declined, declined]) {
    const placing = withRequestTrackingID(order, async ({ requestTrackingID }) => {
      ids.push(requestTrackingID);
      throw failure;
    });
    await expect(placing).rejects.toThrow(failure);
  }
  expect(ids[1]).toBe(ids[0]);
  expect(ids[2]).not.toBe(ids[1]);
});

test('buying a product again after its order was cancelled creates a new order', async () => {
  const order = { sellerId: 'ines', listingId: 'mug', quantity: 1 } as UntrackedOrder;
  const arrive = async ({ requestTrackingID }: CreateOrderDtoV2) => {
    documents.set('orders/1', { buyerId: 'ann', requestTrackingID, status: 'canceled' });
    throw new TypeError('offline');
  };
  await expect(withRequestTrackingID(order, arrive)).rejects.toThrow('offline');
  const place = () => withRequestTrackingID(order, async ({ requestTrackingID }) => requestTrackingID);
  const [first, second] = await Promise.all([place(), place()]);
  expect(first).toMatchObject({ isFromEarlierTry: false });
  expect(first.order).toBe(second.order);
  expect(first.order).not.toBe(documents.get('orders/1')?.requestTrackingID);
});

test('an error after the order was created does not appear as a failed purchase', async () => {
  const report = jest.spyOn(AnalyticEvents.default, 'guestCheckoutOrderCreated').mockImplementation(() => {
    throw new Error('The counter is broken');
  });
  open();
  await see('$26.65');
  press('Confirm');
  await see('1st Purchase!');
  expect(captureException).toHaveBeenCalledWith(
    expect.objectContaining({ message: 'The counter is broken' }),
  );
  report.mockRestore();
});

test('a failed purchase opens an error page, from which the buyer can go back and try again', async () => {
  open();
  await see('$26.65');
  globalThis.fetch = () => Promise.reject(new TypeError('offline'));
  press('Confirm');
  await see('Oops!');
  globalThis.fetch = answer;
  documents.update('liveStreams/kiln/listings/mug', { quantity: 0 });
  await goBack();
  await see('$26.65');
  press('Confirm');
  await see("You've got great taste!");
  await goBack();
  documents.update('liveStreams/kiln/listings/mug', { quantity: 1 });
  await see('$26.65');
  press('Confirm');
  await see('1st Purchase!');
  expect(orders()).toBe(1);
});

/** Buys in a new checkout. Returns the page that opens then, or 'told' if it says that the order exists already. */
const buyAnew = async (...checkout: Parameters<typeof open>) => {
  screen.unmount();
  open(...checkout);
  await see('Confirm');
  while (!screen.queryAllByText(/^\$/).length) await settle(20);
  press('Confirm');
  await waitFor(() => expect(pages()?.at(-1)).toMatch(/^_purchase[SF]/));
  if (pages()?.at(-1) === '_purchaseSuccess') await read();
  return screen.queryByText('Already ordered') ? 'told' : pages()?.at(-1);
};
const neverArrive = () => {
  globalThis.fetch = async (input, init) => {
    if (String(input).endsWith('/orders')) throw new TypeError('offline');
    return answer(input, init);
  };
};
const seat = { id: 'seat', name: 'Seat', price: 5, active: true };
const fair = CurrentShow.Event.create({ id: 'fair', name: 'Fair' } as ShowEvent);

const purchases: [string, string, Parameters<typeof open>][] = [
  ['product', 'orders', [undefined, {}]],
  ['ticket', 'readonlyProfiles/ann/ticketOrders', [undefined, { listing: seat }, fair]],
];

test.each(purchases)(
  'a %s whose response is lost is charged once, the next attempt reports it, and the one after that is new',
  async (_, collection, checkout) => {
    documents.set('showEvents/fair/tickets/seat', seat);
    const owned = documents.list(collection).length;
    const bought = () => documents.list(collection).length - owned;
    open();
    loseAnswers('/orders');
    expect([await buyAnew(...checkout), bought()]).toEqual(['_purchaseFailed', 1]);
    globalThis.fetch = answer;
    expect([await buyAnew(...checkout), bought()]).toEqual(['told', 1]);
    expect([await buyAnew(...checkout), bought()]).toEqual(['_purchaseSuccess', 2]);

    neverArrive();
    expect([await buyAnew(...checkout), bought()]).toEqual(['_purchaseFailed', 2]);
    globalThis.fetch = answer;
    expect([await buyAnew(...checkout), bought()]).toEqual(['_purchaseSuccess', 3]);
  },
);

test.each(purchases)(
  'a %s whose response is lost still shows its result after one press, even if the retries get no response',
  async (_, collection, checkout) => {
    documents.set('showEvents/fair/tickets/seat', seat);
    const owned = documents.list(collection).length;
    open();
    for (const isLineBack of [true, false]) {
      globalThis.fetch = answer;
      loseAnswers('/orders');
      jest.mocked(pollForAWhile).mockImplementationOnce((ask) => {
        if (isLineBack) globalThis.fetch = answer;
        return ask().catch(() => undefined);
      });
      expect(await buyAnew(...checkout)).toBe('_purchaseSuccess');
    }
    expect(documents.list(collection)).toHaveLength(owned + 2);
  },
);

test.each(purchases)(
  'a %s whose response arrives after the checkout has closed is charged once, and the buyer is told',
  async (_, collection, checkout) => {
    documents.set('showEvents/fair/tickets/seat', seat);
    const owned = documents.list(collection).length;
    const bought = () => documents.list(collection).length - owned;
    const leaveSlowCheckout = async (leave: () => unknown) => {
      open(...checkout);
      await see('Confirm');
      while (!screen.queryAllByText(/^\$/).length) await settle(20);
      const answers = hold('/orders');
      press('Confirm');
      await caught(answers);
      await leave();
      await act(async () => answers[0]?.());
      globalThis.fetch = answer;
      await settle();
    };
    await leaveSlowCheckout(() => screen.unmount());
    await waitFor(() => expect(bought()).toBe(1));
    expect([await buyAnew(...checkout), bought()]).toEqual(['told', 1]);

    // If the product's page is still open, the result opens there.
    screen.unmount();
    await leaveSlowCheckout(goBack);
    await waitFor(() => expect(pages()?.at(-1)).toBe('_purchaseSuccess'));
    await read();
    expect([await buyAnew(...checkout), bought()]).toEqual(['_purchaseSuccess', 3]);
  },
);

test('a buyer can’t pay a total that the checkout has not shown', async () => {
  const previews = hold('/v1/orders:preview');
  open();
  await see('Confirm');
  press('Confirm');
  await waitFor(() => expect(alert.mock.calls[0]?.[0]).toBe('Waiting for fee calculation'));
  expect(orders()).toBe(0);
  globalThis.fetch = answer;
  await act(async () => {
    for (const letGo of previews) letGo();
  });
  await see('$26.65');

  documents.update('liveStreams/kiln/listings/mug', { price: 30 });
  press('Confirm');
  await see('$37.48');
  expect(alert.mock.calls[1]?.[0]).toBe(
    'The total has changed to $37.48. Please look at it, and confirm again.',
  );
  fireEvent.press(screen.getByRole('button', { name: 'Show fees' }));
  screen.getByText('$30.00');
  expect([pages()?.at(-1), orders()]).toEqual(['_purchase', 0]);

  press('Confirm');
  await see('1st Purchase!');
  expect(documents.list('orders')).toMatchObject([{ data: { total: 37.48 } }]);
});

test('a buyer who leaves a checkout while it verifies the total, and buys again, gets only one order', async () => {
  open();
  await see('$26.65');
  const checks = hold('/v1/orders:preview');
  const held = globalThis.fetch;
  press('Confirm');
  await caught(checks);
  screen.unmount();
  globalThis.fetch = answer;
  open();
  await see('$26.65');
  globalThis.fetch = held;
  press('Confirm');
  await caught(checks, 2);
  await act(async () => {
    for (const letGo of checks) letGo();
  });
  await waitFor(() => expect(pages()?.at(-1)).toBe('_purchaseSuccess'));
  await read();
  expect(orders()).toBe(1);
});

test('"Confirm" requests the fees again if they could not be fetched', async () => {
  globalThis.fetch = () => Promise.reject(new TypeError('offline'));
  open();
  await waitFor(() => screen.getByText(/error occurred while fetching order fees/));
  await settle(400);
  globalThis.fetch = answer;
  press('Confirm');
  await see('$26.65');
  expect([alert.mock.calls[0]?.[0], orders()]).toEqual(['Waiting for fee calculation', 0]);
});

test('"Confirm" explains why the server refused to calculate the fees', async () => {
  documents.delete('liveStreams/kiln/listings/mug');
  open();
  await waitFor(() => screen.getByText(/error occurred while fetching order fees/));
  press('Confirm');
  await waitFor(() => expect(alert.mock.calls[0]?.[0]).toBe('This item is no longer sold.'));
});

test.each([
  ['new address', 'Ship To', 'Add new address', 'Address Line 1'],
  ['new card', 'Pay with', 'Add new card', 'Name on card'],
  ['promo code', 'Enter Promo Code', undefined, 'Enter code'],
])('"Confirm" places no order while a %s is typed but not saved', async (what, row, button, field) => {
  open();
  await see('$26.65');
  fireEvent.press(screen.getByText(row, { exact: false }));
  await settle();
  if (button) fireEvent.press(screen.getByText(button));
  fireEvent.changeText(screen.getByPlaceholderText(field), 'New');
  press('Confirm');
  await settle();
  expect([alert.mock.calls[0]?.[0], orders()]).toEqual([expect.stringContaining(`The ${what}`), 0]);
  fireEvent.press(screen.getByText(row, { exact: false }));
  press('Confirm');
  await see('1st Purchase!');
});

test('pressing the text of a checkout row opens it', async () => {
  open();
  await see('Enter Promo Code');
  fireEvent.press(screen.getByText('Enter Promo Code'));
  fireEvent.press(screen.getByText('Send as a gift'));
  screen.getByText('Available Promo Codes (0)');
  screen.getByPlaceholderText(/^Leave a gift message/);
});

test('a buyer who goes back from "Confirm Address" can confirm again', async () => {
  open(undefined, { sendAsGiftMsg: '' });
  await see('$26.65');
  press('Confirm');
  await see('Confirm Address');
  await goBack();
  await waitFor(() => expect(screen.queryByText('Confirm Address')).toBeNull());
  expect(orders()).toBe(0);

  await settle();
  press('Confirm');
  await waitFor(() => screen.getByText('Confirm Address'));
  press('Confirm');
  await see('1st Purchase!');
  expect(orders()).toBe(1);
});

test.each([
  ['Need shipping address info to proceed', { shippingAddress: undefined }],
  ['Need payment info to proceed', { paymentMethod: undefined }],
])('"Confirm" shows "%s" and places no order', async (message, missing) => {
  open(undefined, missing);
  await see('Confirm');
  press('Confirm');
  await waitFor(() => expect(alert.mock.calls[0]?.[0]).toBe(message));
  expect([pages()?.at(-1), orders()]).toEqual(['_purchase', 0]);
});

let preview: ReturnType<typeof usePurchasePreview> | undefined;
const Probe = wrapNavigatorScreen(() => {
  preview = usePurchasePreview({ context }, {});
  return null;
});

test('a late response with fees changes neither the card nor the address that was chosen meanwhile', async () => {
  const answers = hold('/v1/orders:preview');
  open(Probe);
  await caught(answers);
  const other = { type: 'creditCard', card: { ...visa, id: 'other' } } as const;
  act(() => preview?.updateContext((current) => ({ ...current, paymentMethod: other })));
  await act(async () => answers[0]?.());
  await settle();
  expect(preview?.context).toMatchObject({ paymentMethod: other, fees: { total: 26.65 } });

  // Selects an address in a state without sales tax, and the old one again before the response.
  const cabin = { ...home, state: 'OR', compareHash: 'cabin' };
  act(() => preview?.updateContext((current) => ({ ...current, shippingAddress: cabin })));
  await caught(answers, 2);
  act(() => preview?.updateContext((current) => ({ ...current, shippingAddress: home })));
  await caught(answers, 3);
  await act(async () => answers[2]?.());
  await settle();
  await act(async () => answers[1]?.());
  await settle();
  expect(preview?.context).toMatchObject({ shippingAddress: home, fees: { total: 26.65 } });
  expect(preview?.isRefreshing).toBe(false);
});

test('the first total that a checkout shows includes the automatically selected promo code', async () => {
  const [startedAt, expiredAt] = [0, 60_000].map((time) => window.Timestamp.fromMillis(Date.now() + time));
  const coupon = { code: 'GLAZE5', type: 'discountAmount', discountAmount: 5, enabled: true };
  documents.set('coupons/glaze5', { ...coupon, startedAt, expiredAt });
  documents.set('redeemedCoupons/held', { buyerId: 'ann', couponId: 'glaze5', used: false });
  const totals: (number | undefined)[] = [];
  open(
    wrapNavigatorScreen(() => {
      const { fees } = usePurchasePreview({ context }, { defaultSelectFirstCoupon: true }).context;
      if (fees) totals.push(fees.total);
      return null;
    }),
  );
  await waitFor(() => expect(totals).toContain(21.24));
  await settle(400);
  expect(new Set(totals)).toEqual(new Set([21.24]));
  documents.delete('redeemedCoupons/held');
});

test('fees that were cleared are fetched again, even if the address stays the same', async () => {
  open(Probe);
  await waitFor(() => expect(preview?.context.fees).toBeDefined());
  act(() => preview?.updateContext((current) => ({ ...current, shippingAddress: home, fees: undefined })));
  await waitFor(() => expect(preview?.context.fees?.total).toBe(26.65));
});

const asGuest = async () => {
  // A guest has the product's page open all the time.
  const product = renderHook(useClearGuestUserOnUnmounted);
  // The guest of an earlier test had the same id: its sign-out would also sign out this one.
  await guestCleared();
  accounts.delete('guest');
  accounts.put({ uid: 'guest', claims: { isGuest: true } });
  documents.set('profiles/guest', { firstName: 'Anonymous', lastName: 'User' });
  documents.set('privateProfiles/guest', { extraAddresses: [] });
  documents.set('payments/guest/creditCards/visa', visa);
  await act(() => window.auth.signInWithCustomToken(accounts.customToken('guest')));
  return product;
};
const returnInBrowser = () => {
  const state = container.getRootState();
  if (state) container.resetRoot({ ...state, index: 1, routes: state.routes.slice(0, 2) });
};
const cardOf = (name: string) => ({ type: 'creditCard' as const, card: { ...visa, name } });
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

test('a guest can buy with an address, a card and a phone number, and then create an account', async () => {
  await asGuest();
  open(undefined, { shippingAddress: undefined });
  await see('Add address');
  type('Phone number', '3125550142');
  fireEvent.press(screen.getByText('Add address'));
  fireEvent.press(screen.getByText('Use fake address'));
  fireEvent.press(screen.getByText('Save'));
  await see('$26.65');
  press('Complete Purchase');
  await see("Thank you for your purchase. You're all set!");
  expect(documents.get('privateProfiles/guest')).toMatchObject({ email: sampleAddress.email });

  press('Create My Account');
  await see('Confirm Its You');
  const code = accounts.lastSmsCode('+13125550142') ?? '';
  type('Code', code === '123456' ? '654321' : '123456');
  await waitFor(() => expect(alert.mock.lastCall?.[0]).toBe('Incorrect code. Please try again.'));
  await waitFor(() => expect(screen.getByLabelText('Code').props.value).toBe(''));
  type('Code', code);
  await see('Success!');
  expect(pages()).toEqual(['product', '_guestAccountCreationSuccess']);
  const { currentUser } = window.auth;
  expect(currentUser).toMatchObject({ uid: 'guest', phoneNumber: '+13125550142' });
  expect((await currentUser?.getIdTokenResult())?.claims.isGuest).toBeUndefined();
  expect(documents.get('profiles/guest')).toMatchObject({ firstName: 'Sam', userType: 'normal' });
});

test('a guest’s order has the buyer’s name from the address, even if the profile does not have it yet', async () => {
  await asGuest();
  open();
  await see('$26.65');
  globalThis.fetch = async (input, init) =>
    init?.method === 'PATCH' ? Response.json({}) : answer(input, init);
  type('Phone number', '3125550149');
  type('Email', 'sam@example.com');
  press('Complete Purchase');
  await see(thanks);
  const buyerName = `${home.firstName} ${home.lastName}`;
  expect(documents.list('orders')).toMatchObject([{ data: { buyerName } }]);
});

test('a guest who sends a gift has the name on the card, and none of the details of the gift’s receiver', async () => {
  await asGuest();
  open(undefined, { shippingAddress: undefined, paymentMethod: cardOf('Gus Hart') });
  await see('Add address');
  fireEvent.press(screen.getByText('Add address'));
  fireEvent.press(screen.getByText('Use fake address'));
  fireEvent.press(screen.getByText('Save'));
  await see('$26.65');
  const contact = () => ['Phone number', 'Email'].map((label) => screen.getByLabelText(label).props.value);
  const ofReceiver = contact();
  expect(ofReceiver).toContain(sampleAddress.email);
  for (const expected of [['', ''], ofReceiver, ['', '']]) {
    fireEvent.press(screen.getByText('Send as a gift'));
    await waitFor(() => expect(contact()).toEqual(expected));
  }
  type('Phone number', '3125550141');
  type('Email', 'gus@example.com');
  press('Complete Purchase');
  await see('Confirm Address');
  press('Confirm');
  await see(thanks);
  expect(documents.get('profiles/guest')).toMatchObject({ firstName: 'Gus', lastName: 'Hart' });
  expect(documents.list('orders')).toMatchObject([{ data: { buyerName: 'Gus Hart' } }]);
});

const addAddress = async (line1: string) => {
  fireEvent.press(screen.getByRole('button', { name: /Ship To/ }));
  fireEvent.press(await screen.findByText('Add new address'));
  fireEvent.press(screen.getByText('Use fake address'));
  type('Address Line 1', line1);
  fireEvent.press(screen.getByText('Save'));
  await screen.findByText(line1, { exact: false });
};

test.each([
  ['before', true],
  ['after', false],
])(
  'a buyer whose gift goes to a new address keeps the own default address: "Send as a gift" pressed %s "Save"',
  async (_, isGiftFirst) => {
    documents.set('privateProfiles/ann', { defaultAddress: home });
    const pressGift = () => fireEvent.press(screen.getByText('Send as a gift'));
    open();
    await see('$26.65');
    if (isGiftFirst) pressGift();
    await addAddress('9 Friend Road');
    if (!isGiftFirst) pressGift();
    const [own, friend] = [{ line1: home.line1 }, { line1: '9 Friend Road' }];
    // Before the purchase: the buyer may close the app instead.
    await waitFor(() =>
      expect(documents.get('privateProfiles/ann')).toMatchObject({
        defaultAddress: own,
        extraAddresses: [friend],
      }),
    );
    await see('$26.65');
    press('Confirm');
    await see('Confirm Address');
    press('Confirm');
    await see('1st Purchase!');
    expect(documents.list('orders')).toMatchObject([{ data: { shippingAddress: friend } }]);
  },
);

test('a new own address stays the default if "Send as a gift" is pressed and taken back', async () => {
  documents.set('privateProfiles/ann', { defaultAddress: home });
  open();
  await see('$26.65');
  await addAddress('5 New Home');
  for (let i = 0; i < 2; i++) fireEvent.press(screen.getByText('Send as a gift'));
  await see('$26.65');
  press('Confirm');
  await see('1st Purchase!');
  await settle();
  expect(documents.get('privateProfiles/ann')).toMatchObject({ defaultAddress: { line1: '5 New Home' } });
});

test('the seller sees the name of a guest who picks up the order, although only the card has it', async () => {
  await asGuest();
  const pickupAddress = { ...sampleAddress, id: 'studio' };
  const delivery = { shippingModes: [ShippingMode.Pickup], activeShippingMode: ShippingMode.Pickup };
  documents.update('liveStreams/kiln', { shippingMode: delivery.shippingModes, pickupAddress });
  const paymentMethod = cardOf('Vera van Stone');
  open(undefined, { ...delivery, pickupAddress, shippingAddress: undefined, paymentMethod });
  await see('$21.65');
  type('Phone number', '3125550153');
  type('Email', 'vera@example.com');
  press('Complete Purchase');
  await screen.findByText(/ready to be picked up at/);
  const buyer = { firstName: 'Vera', lastName: 'van Stone' };
  expect(documents.list('orders')).toMatchObject([{ data: { buyerName: 'Vera van Stone', buyer } }]);
});

test('a guest who signs in at the checkout keeps the chosen options, and is not asked for data that is stored', async () => {
  await asGuest();
  const pickupAddress = { ...sampleAddress, id: 'studio' };
  const delivery = { shippingModes: [ShippingMode.Shipping, ShippingMode.Pickup], pickupAddress };
  documents.update('liveStreams/kiln', { shippingMode: delivery.shippingModes, pickupAddress });
  open(undefined, { ...delivery, shippingAddress: undefined, paymentMethod: undefined });
  await see('Add address');
  fireEvent.press(screen.getByText('Send as a gift'));
  fireEvent.changeText(screen.getByPlaceholderText(/^Leave a gift message/), 'For Mum');
  fireEvent.press(screen.getByText('Pickup'));
  let tell = (_begun: PurchaseContext) => {};
  const newPurchaseContext = () => new Promise<PurchaseContext>((resolve) => (tell = resolve));
  act(() => container.dispatch(CommonActions.setParams({ newPurchaseContext })));
  await act(() => window.auth.signInWithCustomToken(accounts.customToken('ann')));
  await settle();
  expect(screen.queryByText(/Add address|Confirm/)).toBeNull();
  await act(async () => tell({ ...context, ...delivery }));
  await see('$21.65');
  press('Confirm');
  await see('Hooray!!');
  const giftPackage = { giftMessage: 'For Mum' };
  expect(documents.list('orders')).toMatchObject([
    { data: { shippingMethod: 'pickup', total: 21.65, giftPackage } },
  ]);
});

test('the receipt of a pickup names the place of the order, although the seller has moved since the checkout opened', async () => {
  const pickupAddress = { ...sampleAddress, id: 'studio', line1: '1 Old Mill' };
  const delivery = { shippingModes: [ShippingMode.Pickup], activeShippingMode: ShippingMode.Pickup };
  documents.update('liveStreams/kiln', {
    shippingMode: delivery.shippingModes,
    pickupAddress: { ...pickupAddress, line1: '2 New Mill' },
  });
  open(undefined, { ...delivery, pickupAddress });
  await see('$21.65');
  press('Confirm');
  await screen.findByText(/ready to be picked up at/);
  expect(screen.getAllByText(/2 New Mill/)).toHaveLength(2);
  expect(screen.queryByText(/1 Old Mill/)).toBeNull();
});

test('an address that is saved late does not close the page that the guest has opened meanwhile', async () => {
  await asGuest();
  open(undefined, { shippingAddress: undefined });
  await see('Add address');
  const answers = hold(':update-buyer-address');
  fireEvent.press(screen.getByText('Add address'));
  fireEvent.press(screen.getByText('Use fake address'));
  fireEvent.press(screen.getByText('Save'));
  await caught(answers);
  await goBack();
  await act(async () => container.dispatch(StackActions.push('code')));
  await act(async () => answers[0]?.());
  await settle();
  expect(pages()).toEqual(['product', 'code']);
});

test.each([
  ['"Cancel"', () => fireEvent.press(screen.getByText('Cancel')), 0],
  ["the navigator's back action", () => container.dispatch(StackActions.pop()), 0],
  // The code page then assumes that the phone was verified automatically, and shows that for 2 seconds.
  ["the browser's back button", returnInBrowser, 2000],
])(
  'a guest who leaves the code page with %s gets the receipt, and only one order',
  async (_, leave, time) => {
    await asGuest();
    open();
    await see('$26.65');
    type('Phone number', '3125550143');
    type('Email', 'sam@example.com');
    fireEvent.press(screen.getByText('I want to sign up for a Zezozoredaz account.'));
    press('Complete Purchase');
    await see('Confirm Its You');
    act(leave);
    await settle(time);
    await see("Thank you for your purchase. You're all set!");
    expect([pages(), orders()]).toEqual([['product', '_purchaseSuccess'], 1]);
  },
);

test.each([
  [
    'request is never sent',
    '3125550145',
    () => (globalThis.fetch = () => Promise.reject(new TypeError('offline'))),
  ],
  ['request gets no response', '3125550146', () => loseAnswers(':reverseMerge')],
])('a guest whose merge %s can still create the account on a later attempt', async (_, number, breakLine) => {
  const createAccount = async () => {
    press('Create My Account');
    await see('Confirm Its You');
    type('Code', accounts.lastSmsCode(`+1${number}`) ?? '');
  };
  await asGuest();
  open();
  await see('$26.65');
  type('Phone number', number);
  type('Email', 'sam@example.com');
  press('Complete Purchase');
  await see("Thank you for your purchase. You're all set!");

  breakLine();
  await createAccount();
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(1));
  globalThis.fetch = answer;
  fireEvent.press(screen.getByText('Cancel'));
  await settle();

  await createAccount();
  await waitFor(() => screen.getByText('Success!'), { timeout: 3000 });
  expect(window.auth.currentUser).toMatchObject({ uid: 'guest', phoneNumber: `+1${number}` });
  expect(documents.get('profiles/guest')).toMatchObject({ firstName: 'Sam', userType: 'normal' });
});

test('a guest who enters the phone number of an existing account is asked to sign in with it', async () => {
  await asGuest();
  documents.set('privateProfiles/ann', { phoneNumber: '+13125550144' });
  open();
  await see('$26.65');
  type('Phone number', '3125550144');
  type('Email', 'sam@example.com');
  press('Complete Purchase');
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(1));
  const [yes, no] = alert.mock.calls[0]?.[2] ?? [];
  await act(async () => no?.onPress?.());
  await settle();
  expect([pages()?.at(-1), orders()]).toEqual(['_purchase', 0]);

  press('Complete Purchase');
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(2));
  expect(yes?.text).toBe('Yes, Continue with This Number!');
  await act(async () => alert.mock.calls[1]?.[2]?.[0]?.onPress?.());
  await see('Confirm Its You');
  // Going back while the code is being verified stops neither the sign-in nor the purchase.
  type('Code', accounts.lastSmsCode('+13125550144') ?? '');
  await goBack();
  await waitFor(() => expect(window.auth.currentUser?.uid).not.toBe('guest'));
  await settle();
  expect(pages()).toEqual(['product', '_purchase']);
});

test.each([
  ['14165550143', '416-555-0143', '+14165550143'],
  ['1 (416) 555-0144', '416-555-0144', '+14165550144'],
  ['+1 416 555 0145', '416-555-0145', '+14165550145'],
  ['+44 7911 123456', '+447911123456', undefined],
])('the phone number %s from an address is filled in as %s', async (given, shown, sent) => {
  await asGuest();
  documents.set('privateProfiles/ann', { phoneNumber: sent ?? shown });
  const numbers$ = new Subject<string>();
  const report = jest.fn();
  open(() => <GuestCheckoutPhoneNumberCell captchaId="" updates$={numbers$} onChange={report} />);
  await waitFor(() => expect(report).toHaveBeenCalledTimes(1));
  act(() => numbers$.next(given));
  expect(screen.getByLabelText('Phone number').props.value).toBe(shown);
  expect(report.mock.lastCall[0].replaceAll('-', '')).toBe(sent ?? '');
  // The number was found: it belongs to an account.
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(1));
});

test('a number is checked once per visit to its field, also after a failure and in the next checkout', async () => {
  await asGuest();
  documents.set('privateProfiles/ann', { phoneNumber: '+13125550152' });
  const numbers$ = new Subject<string>();
  const openField = () =>
    open(() => <GuestCheckoutPhoneNumberCell captchaId="" updates$={numbers$} onChange={jest.fn()} />);
  const leaveField = async () => {
    fireEvent(screen.getByLabelText('Phone number'), 'blur');
    await settle(600);
    return alert.mock.calls.length;
  };
  const visitField = async () => {
    fireEvent(screen.getByLabelText('Phone number'), 'focus');
    type('Phone number', '3125550152');
    return leaveField();
  };
  openField();
  globalThis.fetch = () => Promise.reject(new TypeError('offline'));
  expect(await visitField()).toBe(1);
  globalThis.fetch = answer;
  expect(await visitField()).toBe(2);
  // The order button checks the number before the field loses the focus, so the blur must not check it again.
  expect(await leaveField()).toBe(2);
  // In some browsers the dialog takes the focus from the field, and gives it back.
  await act(async () => alert.mock.lastCall?.[2]?.[1]?.onPress?.());
  fireEvent(screen.getByLabelText('Phone number'), 'blur');
  fireEvent(screen.getByLabelText('Phone number'), 'focus');
  await settle(600);
  expect(await leaveField()).toBe(2);
  screen.unmount();
  openField();
  expect(await visitField()).toBe(3);
});

test('a guest stays signed in until the last page of the purchase has closed', async () => {
  const product = await asGuest();
  const result = renderHook(useClearGuestUserOnUnmounted);
  product.unmount();
  await settle();
  expect(window.auth.currentUser?.uid).toBe('guest');
  result.unmount();
  await waitFor(() => expect(window.auth.currentUser).toBeNull());
});

test.each([
  ['has read the alert about a late order is signed out', 900, undefined],
  ['immediately closes the alert about a late order stays signed in', 0, 'guest'],
])('a guest who %s', async (_, time, left) => {
  const product = await asGuest();
  open();
  await see('$26.65');
  type('Phone number', '3125550148');
  type('Email', 'sam@example.com');
  const answers = hold('/v2/orders');
  press('Complete Purchase');
  await caught(answers);
  screen.unmount();
  product.unmount();
  // A live show is open, where the buyer may be leading an auction: the alert has to wait.
  openRooms$.next([{ liveStreamId: 'kiln', order: 0 }]);
  await act(async () => answers[0]?.());
  await settle(200);
  expect(alert).not.toHaveBeenCalled();
  openRooms$.next([]);
  await waitFor(() => expect(alert.mock.calls[0]?.slice(0, 2)).toEqual(['Mug', thanks]));
  await settle(time);
  alert.mock.calls[0]?.[2]?.[0]?.onPress?.();
  await settle(200);
  await waitFor(() => expect(window.auth.currentUser?.uid).toBe(left));
});

test('a guest who has created an account in another window is not signed out by this one', async () => {
  const product = await asGuest();
  accounts.put({ uid: 'guest', claims: { roles: ['user'] } });
  jest.mocked(pollForAWhile).mockImplementationOnce((ask) => ask());
  product.unmount();
  await settle();
  expect(window.auth.currentUser?.uid).toBe('guest');
});

test.each([
  ['a guest', false],
  ['a guest whose account could not be completed', true],
])('the receipt of %s closes after ten idle minutes, and the user is signed out', async (_, isHalfMade) => {
  renderHook(useClearGuestUser);
  await asGuest();
  open();
  await see('$26.65');
  type('Phone number', `312555015${Number(isHalfMade)}`);
  type('Email', 'sam@example.com');
  press('Complete Purchase');
  await see("Thank you for your purchase. You're all set!");
  if (isHalfMade) {
    globalThis.fetch = () => Promise.reject(new TypeError('offline'));
    press('Create My Account');
    await see('Confirm Its You');
    type('Code', accounts.lastSmsCode('+13125550151') ?? '');
    await waitFor(() => expect(alert).toHaveBeenCalledTimes(1));
    globalThis.fetch = answer;
    fireEvent.press(screen.getByText('Cancel'));
    await settle();
  }

  minutesLater = 11;
  touches$.next();
  press('Create My Account');
  await waitFor(() => expect(alert.mock.lastCall?.[0]).toBe('This guest checkout has ended.'));
  expect([pages(), window.auth.currentUser]).toEqual([['product'], null]);
});

test('a guest stays signed in while active, but is signed out after ten minutes without a press', async () => {
  renderHook(useClearGuestUser);
  await asGuest();
  open();
  await see('$26.65');
  type('Phone number', '3125550147');
  type('Email', 'sam@example.com');
  const pressAfter = async (minutes: number) => {
    minutesLater += minutes;
    touches$.next();
    press('Complete Purchase');
    await settle(300);
  };
  neverArrive();
  await pressAfter(9);
  await see('Oops!');
  await goBack();
  await pressAfter(9);
  await see('Oops!');
  expect(window.auth.currentUser?.uid).toBe('guest');
  await goBack();

  globalThis.fetch = answer;
  await pressAfter(11);
  await waitFor(() => expect(pages()).not.toContain('_purchase'));
  expect([window.auth.currentUser, orders()]).toEqual([null, 0]);
});
