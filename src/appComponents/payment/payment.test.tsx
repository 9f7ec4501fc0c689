import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { loseResponse } from '@backend/rest/loseResponse';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { type PropsWithChildren, Suspense } from 'react';
import { Alert } from 'react-native';
import type { SavedCreditCard } from '@/domain/payment/PaymentMethod';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import type { CardFields } from '@/services/payment/CardFields';
import { getDefaultPaymentMethod } from '@/services/payment/getDefaultPaymentMethod';
import { loadCardFields } from '@/services/payment/loadCardFields';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import NewPaymentMethodPageContent from './NewPaymentMethodPageContent';
import { StripePurchaseNewPayment } from './StripePurchaseNewPayment';
import { usePaymentMethods } from './usePaymentMethods';
import { useRequireVerification } from './useRequireVerification';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
jest.mock('@/components/navigation/useSetIQKeyboardManager', () => ({ useSetIQKeyboardManager: () => {} }));
jest.mock('@/services/payment/loadCardFields', () => ({ loadCardFields: jest.fn() }));
jest.mock('@/components/modals/useDraft');

const hub = createHub();
const { documents, accounts } = hub;
const window = provideCloud(openClient(hub));
routeFetchToHub(hub);
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
const alerts = () => alert.mock.calls.map(([title]) => title);

const after = (work: () => unknown) =>
  act(async () => {
    await work();
    await sleep(40);
  });
const signInAs = (uid: string) => after(() => window.auth.signInWithCustomToken(accounts.customToken(uid)));

const visa = { type: 'Visa', last4digits: '4242', stripePaymentMethodId: 'pm_1' };
const old = { type: 'MasterCard', last4digits: '4444' };
const home = {
  firstName: 'Ann',
  lastName: 'Lee',
  line1: '1 Elm St',
  city: 'Austin',
  state: 'TX',
  postalCode: '78701',
  country: 'US',
};
beforeEach(async () => {
  alert.mockClear();
  documents.set('config/public_config', {});
  documents.set('payments/ann/creditCards/1', visa);
  documents.set('payments/ann/creditCards/2', old);
  documents.set('privateProfiles/ann', { defaultPaymentType: 'credit', defaultPayment: '2' });
  documents.set('payments/bo/creditCards/1', visa);
  documents.set('payments/bo/creditCards/2', old);
  documents.set('privateProfiles/bo', {});
  documents.set('payments/ann/billingAddresses/home', { ...home, usedAt: window.Timestamp.now() });
  await signInAs('ann');
});
afterEach(() => after(() => window.auth.signOut()));

const Around = ({ children }: PropsWithChildren) => (
  <ServiceFactoryProvider>
    <Suspense>{children}</Suspense>
  </ServiceFactoryProvider>
);
const openWallet = async () => {
  const { result } = renderHook(() => usePaymentMethods(false), { wrapper: Around });
  await after(() => {});
  const ends = () =>
    result.current.methods.map((method) => method.type === 'creditCard' && method.card.last4digits);
  const defaultEnd = () => {
    const { defaultMethod } = result.current;
    return defaultMethod?.type === 'creditCard' ? defaultMethod.card.last4digits : defaultMethod?.type;
  };
  return { result, ends, defaultEnd };
};

const cards: SavedCreditCard[] = [
  { id: '1', ...visa },
  { id: '2', ...old },
];
test.each<
  [what: string, profile: object | null, cards: SavedCreditCard[], applePay: boolean, is: string | null]
>([
  ['missing without a profile', null, cards, true, null],
  ['the card chosen in the profile', { defaultPayment: '2' }, cards, true, '2'],
  ['the first card if the chosen one no longer exists', { defaultPayment: '3' }, cards, true, '1'],
  [
    'Apple Pay if that is chosen',
    { defaultPaymentType: 'applepay', defaultPayment: '2' },
    cards,
    true,
    'applePay',
  ],
  [
    'a card if Apple Pay is chosen but not available',
    { defaultPaymentType: 'applepay', defaultPayment: '2' },
    cards,
    false,
    '2',
  ],
  ['Apple Pay if there are no cards', {}, [], true, 'applePay'],
  ['missing without cards and Apple Pay', {}, [], false, null],
])('the default payment method is %s', (_what, profile, saved, applePay, is) => {
  const method = getDefaultPaymentMethod(profile, saved, applePay);
  expect(method?.type === 'creditCard' ? method.card.id : (method?.type ?? null)).toBe(is);
});

test("an open list of payment methods updates when another user signs in, with each user's own default", async () => {
  const { result, ends, defaultEnd } = await openWallet();
  expect([ends(), defaultEnd()]).toEqual([['4242', '4444'], '4444']);
  await signInAs('bo');
  expect(defaultEnd()).toBe('4242');
  await after(() => result.current.makeDefault(result.current.methods[1] ?? { type: 'applePay' }));
  expect(defaultEnd()).toBe('4444');
  expect(documents.get('privateProfiles/bo')).toEqual({ defaultPaymentType: 'credit', defaultPayment: '2' });
  await after(() => window.auth.signOut());
  expect([ends(), defaultEnd()]).toEqual([[], undefined]);
});

test('a deleted card disappears from the list, and a failed deletion shows an alert', async () => {
  const { result, ends } = await openWallet();
  const [first = { type: 'applePay' }] = result.current.methods;
  await act(async () => expect(await result.current.deletePaymentMethod(first)).toBe(true));
  await after(() => {});
  expect(ends()).toEqual(['4444']);
  await act(async () => expect(await result.current.deletePaymentMethod(first)).toBe(false));
  expect(alerts()).toEqual(['This card is no longer on file.']);
});

test('old cards must be entered again once the configuration requires it', async () => {
  const { result } = renderHook(useRequireVerification);
  const targets = () =>
    [...cards.map((card) => ({ type: 'creditCard' as const, card })), { type: 'applePay' as const }].map(
      result.current,
    );
  expect(targets()).toEqual([undefined, undefined, undefined]);
  await after(() => documents.set('config/public_config', { stripe_required: true }));
  expect(targets()).toEqual([undefined, 'stripe', undefined]);
});

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
const save = () => after(() => fireEvent.press(screen.getByText('Save')));
const typeCard = (number: string) => {
  type('Name on card', 'Ann Lee');
  type('MM/YY', '1299');
  type('CVV', '123');
  type('Card number', number);
};

test('re-entering a card accepts only the same card, and keeps its id', async () => {
  const events: string[] = [];
  render(
    <NewPaymentMethodPageContent
      verify={{ to: 'stripe', last4: '4444', paymentId: '2', cardType: 'MasterCard' }}
      onBeforeCreate={() => events.push('before')}
      onCreated={(method) => events.push(method.type === 'creditCard' ? method.card.id : method.type)}
      onPaymentMethodAdded={() => events.push('added')}
    />,
    { wrapper: Around },
  );
  await after(() => {});
  typeCard('4242424242424242');
  expect(screen.getByLabelText('Card number').props.value).toBe('4242 4242 4242 4242');
  await save();
  expect(alerts()).toEqual([
    expect.stringContaining('re-enter the card info for the MasterCard card ending in 4444'),
  ]);
  expect(events).toEqual([]);

  type('Card number', '5555555555554444');
  await save();
  expect(events).toEqual(['before', '2', 'added']);
  expect(documents.list('payments/ann/creditCards')).toHaveLength(2);
  expect(documents.get('payments/ann/creditCards/2')?.stripePaymentMethodId).toBeTruthy();
});

test('a new card is saved only once, even if its response is lost and then the next step fails', async () => {
  const onCreated = jest.fn().mockRejectedValueOnce(new Error('The gift can not be claimed now.'));
  render(<NewPaymentMethodPageContent onCreated={onCreated} />, { wrapper: Around });
  await after(() => {});
  const ends = () => documents.list('payments/ann/creditCards').map(({ data }) => data.last4digits);
  typeCard('4242424242424242');
  loseResponse('/payment-methods');
  for (const _press of [1, 2, 3]) await save();
  expect(alerts()).toEqual([
    expect.stringContaining('check your connection'),
    'The gift can not be claimed now.',
  ]);
  expect(ends()).toEqual(['4242', '4242', '4444']);

  type('Card number', '5555555555554444');
  await save();
  expect(ends()).toEqual(['4242', '4242', '4444', '4444']);
});

test('a buyer in a browser reads that cards cannot be entered while the provider hangs, until it responds', async () => {
  jest.useFakeTimers();
  const element = jest.fn(() => () => {});
  let respond: (fields: CardFields) => void = () => {};
  jest.mocked(loadCardFields).mockReturnValue(new Promise((resolve) => (respond = resolve)));
  render(<StripePurchaseNewPayment onCreate={jest.fn()} />, { wrapper: Around });
  const message = () => screen.queryByText(/^Cards cannot be entered right now/);
  const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
  await pass(5000);
  expect(message()).toBeNull();
  await pass(10_000);
  expect(message()).toBeTruthy();
  respond({ element, tokenize: jest.fn() });
  await pass(0);
  expect(message()).toBeNull();
  expect(element).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
