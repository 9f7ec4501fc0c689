import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { loseResponse } from '@backend/rest/loseResponse';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { Alert } from 'react-native';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { generateContextVariables } from '@/appComponents/showSheet/generateContextVariables';
import { ShowCaseNavigatorContext } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { nest } from '@/components/layout/nest';
import { AppModalProvider } from '@/components/modals/AppModalProvider';
import { sampleAddress } from '@/domain/address/sampleAddress';
import { formatAddress } from '@/domain/address/textsOfAddress';
import { ReminderType } from '@/domain/enums/orders';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { ShowCaseActionsFlow } from '@/flows/showcase/actionSheet/ShowCaseActionsFlow';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import AddShippingAddressReminder from './AddShippingAddressReminder';
import ReceivedGiftReminder from './ReceivedGiftReminder';
import { WiredAddShippingAddressReminderMonitor } from './WiredAddShippingAddressReminderMonitor';
import { WiredReceiveGiftReminderMonitor } from './WiredReceiveGiftReminderMonitor';

const mockScreens = { sampleAddress, AddShippingAddressReminder, ReceivedGiftReminder };
jest.mock('@/flows/showcase/actionSheet/ShowCaseActionScreens', () => {
  const { wrapNavigatorScreen } = jest.requireActual('@/components/navigation/wrapNavigatorScreen');
  const { createElement } = jest.requireActual('react');
  const { Text } = jest.requireActual('react-native');
  const Form = ({ onComplete }: { onComplete: (address: object) => void }) =>
    createElement(Text, { onPress: () => onComplete(mockScreens.sampleAddress) }, 'Save');
  return {
    ShowCaseActionScreens: {
      _addShippingAddressReminder: wrapNavigatorScreen((props: { reminderId: string }) =>
        createElement(mockScreens.AddShippingAddressReminder, props),
      ),
      _receivedGift: wrapNavigatorScreen((props: object) =>
        createElement(mockScreens.ReceivedGiftReminder, props),
      ),
      _address_create: wrapNavigatorScreen(Form),
    },
  };
});
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
// These routes have callbacks in their params, and React Navigation warns about that.
jest.spyOn(console, 'warn').mockImplementation();

const hub = createHub();
const { documents } = hub;
const window = provideCloud(openClient(hub));
routeFetchToHub(hub);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

const Root = createStackNavigator();
const watchAs = async (uid: string) => {
  await window.auth.signInWithCustomToken(hub.accounts.customToken(uid));
  const liveStream = { id: 'kiln', title: 'Kiln', primary: { userId: 'host', profile: { id: 'host' } } };
  const room = generateContextVariables();
  const followed: string[] = [];
  room.displayFollowSellerUpSell$.subscribe((userId) => followed.push(userId));
  const page = () =>
    nest(
      <Suspense />,
      <ServiceFactoryProvider />,
      <CurrentShowProvider show={CurrentShow.LiveShow.create(liveStream as LiveStream)} />,
      <ShowCaseNavigatorContext value={room} />,
      <AppModalProvider />,
      <>
        <ShowCaseActionsFlow ref={room.actions} />
        <WiredAddShippingAddressReminderMonitor />
        <WiredReceiveGiftReminderMonitor />
      </>,
    );
  render(
    <NavigationContainer>
      <Root.Navigator>
        <Root.Screen name="showcase">{page}</Root.Screen>
      </Root.Navigator>
    </NavigationContainer>,
  );
  await pass(0);
  return { followed, sheet: room.actions };
};
const remind = (uid: string, id: string, reminder: object) => {
  const now = window.Timestamp.now();
  documents.set(`privateProfiles/${uid}/reminders/${id}`, {
    processed: false,
    createdAt: now,
    updatedAt: now,
    ...reminder,
  });
};
const isProcessed = (uid: string, id: string) =>
  documents.get(`privateProfiles/${uid}/reminders/${id}`)?.processed;

const question = () => screen.queryAllByText(/trying to send you a gift/, { includeHiddenElements: true });

test('a viewer without an address is asked to add one for a gift, and a second gift does not cover the form', async () => {
  remind('dana', 'r1', { type: ReminderType.GiftRecipientAddressRequired });
  await watchAs('dana');
  await pass(0.5);
  expect(question()).toHaveLength(0);
  await pass(2);
  fireEvent.press(screen.getByText('Add address'));
  await pass(1);
  // Another viewer wants to send a gift too.
  documents.update('privateProfiles/dana/reminders/r1', { updatedAt: window.Timestamp.now() });
  await pass(2);
  expect(question()).toHaveLength(1);
  fireEvent.press(screen.getByText('Save'));
  await pass(3);
  expect(documents.get('privateProfiles/dana')?.defaultAddress).toMatchObject({ line1: sampleAddress.line1 });
  expect([isProcessed('dana', 'r1'), question()]).toEqual([true, []]);
});

test('the request for an address closes when the user adds one elsewhere', async () => {
  remind('evan', 'r1', { type: ReminderType.GiftRecipientAddressRequired });
  await watchAs('evan');
  await pass(3);
  expect(question()).toHaveLength(1);
  documents.set('privateProfiles/evan', { defaultAddress: sampleAddress });
  await pass(3);
  expect(question()).toHaveLength(0);
});

const orderFor = (recipientId: string, orderId: string, more: object = {}) => {
  const gifting = { recipientId, recipient: { firstName: 'Cleo' }, status: 'PENDING' };
  documents.set(`orders/${orderId}`, {
    buyerId: 'bo',
    sellerId: 'host',
    status: 'created',
    gifting,
    quantity: 1,
  });
  remind(recipientId, `about-${orderId}`, {
    type: ReminderType.GiftCreated,
    orderInfo: {
      orderId,
      listingSnapshot: { name: orderId, variants: [{ id: 'blue', name: 'Blue' }] },
      sender: { firstName: 'Bo', lastName: 'Reyes' },
      senderId: 'bo',
      sellerId: 'host',
      recipient: { firstName: 'Cleo' },
      recipientId,
      quantity: 1,
      shippingAddress: sampleAddress,
      liveStreamId: 'kiln',
      ...more,
    },
  });
};
const gift = () => screen.queryByText(/just sent you a/);

test('gifts of this show are offered one by one, and the viewer accepts or declines each', async () => {
  documents.set('privateProfiles/cleo', { defaultAddress: sampleAddress });
  remind('cleo', 'about-nothing', { type: ReminderType.GiftCreated, orderInfo: null });
  orderFor('cleo', 'Bowl', { liveStreamId: 'elsewhere' });
  orderFor('cleo', 'Mug', { variantId: 'blue' });
  jest.advanceTimersByTime(10);
  orderFor('cleo', 'Vase', { senderId: 'host' });
  const { followed } = await watchAs('cleo');
  await pass(1.5);
  expect(gift()).toBeNull();
  await pass(1.5);
  expect(screen.getByText('Blue - Mug')).toBeOnTheScreen();
  expect(screen.getByText(formatAddress(sampleAddress))).toBeOnTheScreen();
  expect(screen.getByText(/^Your address will NOT be disclosed/)).toBeOnTheScreen();

  fireEvent.press(screen.getByText('Decline this gift'));
  await pass(1);
  fireEvent.press(screen.getByText('Decline'));
  await pass(1);
  expect(documents.get('orders/Mug')).toMatchObject({ status: 'canceled', gifting: { status: 'REJECTED' } });
  expect([isProcessed('cleo', 'about-Mug'), followed]).toEqual([true, ['bo']]);

  await pass(3);
  // The host sends this one, and needs the address to ship it.
  expect(screen.queryByText(/NOT be disclosed/)).toBeNull();
  fireEvent.press(screen.getByText('Confirm'));
  await pass(3);
  expect(documents.get('orders/Vase')?.gifting).toMatchObject({ status: 'ACCEPTED' });
  expect([isProcessed('cleo', 'about-Vase'), isProcessed('cleo', 'about-Bowl'), gift()]).toEqual([
    true,
    false,
    null,
  ]);
});

test('a late response to accepting a gift does not close a page that was opened since', async () => {
  orderFor('fay', 'Jug');
  const { sheet } = await watchAs('fay');
  await pass(3);
  const send = globalThis.fetch;
  let arrive = () => {};
  globalThis.fetch = async (...request) => {
    await new Promise<void>((resolve) => {
      arrive = resolve;
    });
    return send(...request);
  };
  fireEvent.press(screen.getByText('Confirm'));
  await pass(1);
  globalThis.fetch = send;
  act(() => sheet.current?.finish());
  for (let second = 0; second < 2; second++) await pass(1);
  act(() => sheet.current?.present('_address_create', { onComplete: () => {} }));
  await pass(1);
  arrive();
  for (let second = 0; second < 2; second++) await pass(1);
  expect(isProcessed('fay', 'about-Jug')).toBe(true);
  screen.getByText('Save');
});

const answers = {
  Confirm: { status: 'ACCEPTED', path: ':accept-gifting', presses: ['Confirm'] },
  Decline: { status: 'REJECTED', path: ':cancel', presses: ['Decline this gift', 'Decline'] },
};
test.each<[keyof typeof answers, keyof typeof answers, string[]]>([
  ['Confirm', 'Confirm', []],
  ['Confirm', 'Decline', ['You have accepted this gift already.']],
  ['Decline', 'Decline', []],
  ['Decline', 'Confirm', ['This gift has been canceled already.']],
])('if the response to "%s" was lost, pressing "%s" closes the gift', async (first, second, reasons) => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  const uid = `${first}-${second}`;
  orderFor(uid, uid);
  await watchAs(uid);
  await pass(3);
  const give = async (answer: keyof typeof answers) => {
    alert.mockClear();
    for (const text of answers[answer].presses) {
      fireEvent.press(screen.getByText(text));
      await pass(1);
    }
  };
  expect(screen.queryByLabelText('Back')).toBeNull();
  loseResponse(answers[first].path);
  await give(first);
  screen.getByLabelText('Back');
  expect([gift() !== null, alert.mock.calls.length]).toEqual([true, 1]);

  await give(second);
  await pass(3);
  expect(gift() === null && isProcessed(uid, `about-${uid}`)).toBe(true);
  expect(alert.mock.calls.map(([title]) => title)).toEqual(reasons);
  expect(documents.get(`orders/${uid}`)?.gifting).toMatchObject({ status: answers[first].status });
});
