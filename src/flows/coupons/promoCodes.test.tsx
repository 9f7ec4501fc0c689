/*
 * Runs the promo code pages, inside a real stack navigator, against a backend hub in the same
 * process. `coupon` writes a coupon to the hub, `open` mounts the app at a given page, and `see`
 * and `tap` then act as the buyer. The hub is shared by the tests and isn't emptied between them,
 * so each test uses coupon codes of its own.
 */
import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { loseResponse } from '@backend/rest/loseResponse';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type PropsWithChildren, Suspense } from 'react';
import { Alert, View } from 'react-native';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { serviceFactory } from '@/services/registry/serviceFactory';
import { PromoCodeScreens } from './PromoCodeScreens';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
// The surrounding white space has to be dropped before this counts as a code of six characters.
jest.mock('expo-clipboard', () => ({ getStringAsync: async () => ' nosuch\n' }));
// React Navigation warns about the observables in the route params.
jest.spyOn(console, 'warn').mockImplementation();
/**
 * Replaced by a function that does nothing but record its calls; the tests read the title from the
 * first argument.
 */
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});

const hub = createHub();
const { documents, accounts } = hub;
const window = provideCloud(openClient(hub));
routeFetchToHub(hub);

const show = CurrentShow.LiveShow.create({ id: 'kiln', primary: { userId: 'ines' } } as LiveStream);
/**
 * A day has 86,400,000 ms; a negative number gives a time in the past, so -1 is this time
 * yesterday.
 */
const inDays = (days: number) => window.Timestamp.fromMillis(Date.now() + days * 86_400_000);
/**
 * Stores a coupon of the seller "ines" that is valid from yesterday until tomorrow, unless
 * `fields` overrides that. The document's id is the code in lower case: "TWICE5" is stored as
 * `coupons/twice5`.
 */
const coupon = (code: string, fields: object) =>
  documents.set(`coupons/${code.toLowerCase()}`, {
    code,
    name: code,
    type: 'discountAmount',
    discountAmount: 5,
    enabled: true,
    storeIds: ['ines'],
    startedAt: inDays(-1),
    createdAt: inDays(-1),
    expiredAt: inDays(1),
    ...fields,
  });

const Stack = createStackNavigator();
/**
 * Gives every screen its own boundary, so that a page that is still loading doesn't blank the
 * screens below it in the stack.
 */
const Waiting = ({ children }: PropsWithChildren) => <Suspense>{children}</Suspense>;
const open = async (first: keyof typeof PromoCodeScreens) => {
  const showRelatedCoupons$ = serviceFactory.couponServiceHelper.getShowRelatedCoupons$('ines');
  const { rerender } = render(<View />);
  const app = (
    <ServiceFactoryProvider>
      <CurrentShowProvider show={show}>
        <NavigationContainer>
          <Stack.Navigator
            initialRouteName={first}
            screenOptions={{ animation: 'none' }}
            screenLayout={Waiting}
          >
            {spreadScreens(Stack.Screen, PromoCodeScreens, first, { showRelatedCoupons$ })}
          </Stack.Navigator>
        </NavigationContainer>
      </CurrentShowProvider>
    </ServiceFactoryProvider>
  );
  // The first render is just an empty view. The app itself mounts here, inside an awaited `act`,
  // so that promises on which it suspends can settle and their updates are applied.
  await act(async () =>
    rerender(
      <View>
        <Suspense>{app}</Suspense>
      </View>,
    ),
  );
};
/**
 * Waits until the text is on the screen, looking again every 30 ms and giving up after about 3
 * seconds (101 waits). `queryByText` throws on several matches, so the text must not occur twice.
 */
const see = async (text: string) => {
  for (let tries = 0; !screen.queryByText(text); tries++) {
    if (tries > 100) throw new Error(`There is no "${text}"`);
    await act(() => sleep(30));
  }
};
const tap = (text: string) => fireEvent.press(screen.getByText(text));

// Loading the pages' code takes longer than a test waits.
beforeAll(async () => {
  // Once imported here, the modules come from Jest's registry when the lazy pages ask for them.
  await import('./RelatedPromoCodePageContent');
  await import('./RedeemablePromoCodeDetailPageContent');
  await import('./WiredPromoCodePageContent');
  await import('./EnterNewPromoCodePurchasePageContent');
}, 30_000);
// "ann" is the buyer who is signed in, "ines" the seller whose coupons and show the tests use.
beforeEach(async () => {
  for (const uid of ['ann', 'ines']) accounts.put({ uid });
  await window.auth.signInWithCustomToken(accounts.customToken('ann'));
});
// Pages may still be mounted and react to the sign-out, hence `act`.
afterEach(() => act(() => window.auth.signOut()));

test('a seller’s coupons show their state, and an added one appears in the buyer’s own list', async () => {
  coupon('OPEN55', {});
  // This one is both locked, as "ann" doesn't follow the seller, and used up. The lock wins: it is
  // counted among the "Locked" labels below, and doesn't add a second "0 left".
  coupon('FRIEND', { onlyFollower: true, quantityLimit: true, quantity: 1, redeemedQuantity: 1 });
  coupon('SOLD55', { quantityLimit: true, quantity: 1, redeemedQuantity: 1 });
  await open('_promoCode_showRelatedPromoList');
  await see('OPEN55');
  expect(screen.getAllByText(/^(add|0 left|ready)$/).map(({ props }) => props.children)).toEqual([
    'add',
    '0 left',
  ]);
  expect(screen.getAllByLabelText('Locked')).toHaveLength(1);

  tap('OPEN55');
  await see('Add');
  tap('Add');
  await see('Use at Checkout');
  // Matching against an array also checks its length, so this needs a hub in which nothing was
  // redeemed before.
  expect(documents.list('redeemedCoupons')).toMatchObject([{ data: { buyerId: 'ann', used: false } }]);
  // The screens below stay mounted with their own back buttons; the last one belongs to the screen
  // on top.
  fireEvent.press(screen.getAllByLabelText('Back').at(-1) as never);
  await see('ready');
  tap('My Promos');
  await see('My Promo Codes');
  await see('OPEN55');
}, 15_000);

test('adding a coupon that was already added elsewhere succeeds without an alert', async () => {
  coupon('TWICE5', {});
  await open('_promoCode_showRelatedPromoList');
  await see('TWICE5');
  tap('TWICE5');
  await see('Add');
  // Written when the page already offers "Add", as if another device had been quicker. `couponId`
  // has to equal the lower-case document id.
  documents.set('redeemedCoupons/twice', { buyerId: 'ann', couponId: 'twice5', used: false });
  tap('Add');
  await see('Use at Checkout');
  expect(alert).not.toHaveBeenCalled();
}, 15_000);

test('a typed promo code is sent at its sixth character and can be retried; one from the clipboard fails silently', async () => {
  coupon('HELLO5', { storeIds: [] });
  await open('_promoCode_myPromoList');
  await see('My Promo Codes');
  fireEvent.press(screen.getByLabelText('Enter a promo code'));
  // The code from the clipboard is shown one character per text, so a lone "n" proves that it was
  // pasted.
  await see('n');
  await act(() => sleep(60));
  expect(alert).not.toHaveBeenCalled();

  const field = screen.getByLabelText('Promo code');
  // Typing the copied code shows that it was meant as a promo code, so now its refusal is alerted.
  for (const text of ['nosuc', 'nosuch', ' hello6']) {
    // "nosuc" is one character short and sends nothing. "nosuch" and " hello6", which has six
    // characters without its space, are refused once each, which makes the two alerts expected
    // below.
    fireEvent.changeText(field, text);
    await act(() => sleep(60));
  }
  const refusal = 'This promo code does not exist.';
  expect(alert.mock.calls.map(([title]) => title)).toEqual([refusal, refusal]);
  // The list of the buyer's own coupons is refetched at most once a second.
  await act(() => sleep(1000));
  // A refusal is final, so it offers no retry; only a lost connection does.
  expect(screen.queryByText('Retry')).toBeNull();
  // Has to come before the sixth character is typed, as that sends the request at once.
  loseResponse(':redeem');
  fireEvent.changeText(field, 'hello5');
  await see('Retry');
  expect(alert.mock.calls.at(-1)?.[0]).toMatch('cannot be reached');
  tap('Retry');
  await see('HELLO5');
  expect(alert.mock.calls.at(-1)?.[0]).toBe('Redeem succeed');
}, 15_000);
