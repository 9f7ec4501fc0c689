import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { Alert, AppState, BackHandler } from 'react-native';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import type { SheetScreens } from '@/appComponents/showSheet/ShowCaseNavigatorContext';
import { ShowCaseNavigatorProvider } from '@/appComponents/showSheet/ShowCaseNavigatorProvider';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { nest } from '@/components/layout/nest';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useIsWideDesktopLayout } from '@/components/layout/useIsWideDesktopLayout';
import { RxAutoHangUpProviderForPage } from '@/components/navigation/RxAutoHangUpProviderForPage';
import { useOnceRead } from '@/components/navigation/useOnceRead';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import type { PurchaseContext } from '@/flows/purchase/context/PurchaseContext';
import { useOpenGuestSmsCode } from '@/flows/purchase/guest/useOpenGuestSmsCode';
import type { Purchased } from '@/flows/purchase/result/PurchaseSuccessParams';
import { useHandlePurchaseResult } from '@/flows/purchase/result/useHandlePurchaseResult';
import { AuctionBiddingBottomAction } from '@/flows/showcase/auction/biddingPage/AuctionBiddingBottomAction';
import { AuctionContextProvider } from '@/flows/showcase/auction/context/AuctionContextProvider';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { unconfirmedRequests } from '@/services/rest/unconfirmedRequests';
import WiredShowCaseActionsFlow from './WiredShowCaseActionsFlow';

interface Checkout {
  succeed: () => void;
  fail: () => unknown;
  /** Simulates a guest who has paid and wants an account: opens the page for the SMS code. */
  askForCode: () => void;
}
const checkouts: Checkout[] = [];
const mockCheckout = () => {
  const [onSuccess, onFailure] = useHandlePurchaseResult();
  const openSmsCode = useOpenGuestSmsCode();
  const context = { listing: { id: 'mug', name: 'Mug' } } as PurchaseContext;
  const info = { onSeen: () => unconfirmedRequests.see('ann/mug', 1) } as never;
  const succeed = () => onSuccess(context, undefined, info);
  checkouts.push({
    succeed,
    fail: () => onFailure(context, info, new Error('Your card was declined.')),
    askForCode: () => openSmsCode({ onCancel: succeed } as never),
  });
  return null;
};
const mockReceipt = ({ onSeen }: Purchased) => {
  useOnceRead(() => onSeen?.());
  return null;
};
const bidding = { setCustomIncrement: () => {} } as never;
const mockBidding = () => <AuctionBiddingBottomAction bidding={bidding} />;
jest.mock('@/flows/showcase/auction/biddingPage/IncrementButton', () => ({ IncrementButton: () => null }));
jest.mock('@/flows/showcase/auction/button/WiredAuctionActionButton', () => {
  const { Text } = jest.requireActual('react-native');
  return {
    WiredAuctionActionButton: ({ onBidSuccess }: { onBidSuccess: () => void }) => (
      <Text onPress={onBidSuccess}>Bid</Text>
    ),
  };
});
jest.mock('./ShowCaseActionScreens', () => {
  const { wrapNavigatorScreen } = jest.requireActual('@/components/navigation/wrapNavigatorScreen');
  const page = wrapNavigatorScreen(() => null, { title: 'A page' });
  return {
    ShowCaseActionScreens: {
      ...{ _listings: page, _purchaseFailed: page, _guestAccountSmsCode: page, _showIsOver: page },
      ...{ _confirmReceivedSendItem: page, _giveaway_confirmReceived: page },
      _purchase: wrapNavigatorScreen(() => mockCheckout()),
      _purchaseSuccess: wrapNavigatorScreen((params: Purchased) => mockReceipt(params)),
      _auctionBiding: wrapNavigatorScreen(() => mockBidding()),
    },
  };
});
jest.mock('@/appComponents/analytics/useTrackZqEvent', () => ({ useTrackZqEvent: () => () => {} }));
jest.mock('@/flows/showcase/context/useShowcaseRouteParams', () => ({ useShowcaseRouteParams: () => ({}) }));
jest.mock('@/components/layout/useIsMobileLayout');
jest.mock('@/components/layout/useIsWideDesktopLayout');

// A receipt counts as read only while the app is in the foreground.
AppState.currentState = 'active';

const hub = createHub();
const { documents } = hub;
const window = provideCloud(openClient(hub));
routeFetchToHub(hub);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

const showOf = (finished: boolean) =>
  CurrentShow.LiveShow.create({
    ...{ id: 'kiln', title: 'Kiln' },
    primary: { userId: 'host', profile: { id: 'host' }, status: { finished } },
  } as LiveStream);

let room: ReturnType<typeof useShowCaseContext>;
const Room = ({ isHidden }: { isHidden: boolean }) => {
  room = useShowCaseContext();
  return <WiredShowCaseActionsFlow isHidden={isHidden} earlyRequest={{ current: undefined }} />;
};
const Root = createStackNavigator();
const root = createNavigationContainerRef<ParamListBase>();
const watch = async (layout: 'phone' | 'wide') => {
  jest.mocked(useIsMobileLayout).mockReturnValue(layout === 'phone');
  jest.mocked(useIsWideDesktopLayout).mockReturnValue(layout === 'wide');
  for (const { id } of documents.list('liveStreams/kiln/sendItems'))
    documents.delete(`liveStreams/kiln/sendItems/${id}`);
  checkouts.length = 0;
  await window.auth.signInWithCustomToken(hub.accounts.customToken('ann'));
  const at = ({ isOver = false, isHidden = false } = {}) => (
    <ServiceFactoryProvider>
      <NavigationContainer ref={root}>
        <Root.Navigator>
          <Root.Screen name="showcase">
            {() =>
              nest(
                <Suspense />,
                <CurrentShowProvider show={showOf(isOver)} />,
                <AuctionContextProvider />,
                <ShowCaseNavigatorProvider />,
                <RxAutoHangUpProviderForPage />,
                <Room isHidden={isHidden} />,
              )
            }
          </Root.Screen>
          <Root.Screen name="profile">{() => null}</Root.Screen>
        </Root.Navigator>
      </NavigationContainer>
    </ServiceFactoryProvider>
  );
  const { rerender } = render(at());
  await pass(1);
  return {
    endShow: () => rerender(at({ isOver: true })),
    swipe: (isHidden: boolean) => rerender(at({ isHidden })),
  };
};
const send = (id: string, type = 'normal') =>
  documents.set(`liveStreams/kiln/sendItems/${id}`, { type, toUserId: 'ann', status: 'PROCESSING' });
const open = async (...screens: SheetScreens) => {
  for (const name of screens) {
    act(() => room.actions.current?.present(name as '_listings'));
    await pass(1);
  }
};
/** Ends the page in front, as if the user had answered or read it. */
const finish = async () => {
  act(() => room.actions.current?.finish());
  for (let second = 0; second < 2; second++) await pass(1);
};
const front = () => room.sheetScreens$.value.at(-1);
const finishAll = async (count: number) => {
  const finished: unknown[] = [];
  while (finished.length < count) {
    finished.push(front());
    await finish();
  }
  return finished;
};

test.each(['phone', 'wide'] as const)(
  'on a %s screen, won items are offered one by one, and the end of the show is announced last',
  async (layout) => {
    const { endShow } = await watch(layout);
    await open('_listings', '_purchaseSuccess');
    for (const item of ['mug', 'bowl']) send(item);
    send('prize', 'giveaway');
    endShow();
    await pass(2);
    const questions = ['_confirmReceivedSendItem', '_confirmReceivedSendItem', '_giveaway_confirmReceived'];
    expect(await finishAll(5)).toEqual(['_purchaseSuccess', ...questions, '_showIsOver']);
  },
);

test.each(['phone', 'wide'] as const)(
  'on a %s screen, pressing Back twice in a payment keeps the offer that follows, and a third press closes it',
  async (layout) => {
    await watch(layout);
    await open('_listings', '_auctionBiding', '_purchase');
    send('mug');
    await pass(1);
    const fronts: unknown[] = [];
    for (let press = 0; press < 3; press++) {
      act(() => room.actions.current?.navigator?.goBack());
      await pass(0.4);
      fronts.push(front());
    }
    expect(fronts).toEqual(['_confirmReceivedSendItem', '_confirmReceivedSendItem', '_auctionBiding']);
  },
);

const leavings: [string, layout: 'phone' | 'wide', leave: () => Promise<unknown>][] = [
  ['has gone back', 'phone', () => act(async () => room.actions.current?.navigator?.goBack())],
  ['has gone back', 'wide', () => act(async () => room.actions.current?.navigator?.goBack())],
  ['has closed the sheet', 'phone', finish],
];
describe.each(leavings)('a buyer who %s during a slow payment (%s)', (_, layout, leave) => {
  const buy = async () => {
    const { endShow } = await watch(layout);
    await unconfirmedRequests.keep('ann/mug', 1);
    await open('_listings', '_purchase');
    await leave();
    send('bowl');
    await pass(1);
    return endShow;
  };

  test('sees the receipt only after answering an offer that arrived meanwhile', async () => {
    const endShow = await buy();
    act(() => checkouts[0]?.succeed());
    endShow();
    await pass(2);
    expect(await finishAll(3)).toEqual(['_confirmReceivedSendItem', '_purchaseSuccess', '_showIsOver']);
  });

  test('sees a failed payment in an alert, and the offer stays open', async () => {
    const alert = jest.spyOn(Alert, 'alert').mockClear().mockImplementation();
    await buy();
    await act(async () => checkouts[0]?.fail());
    await pass(1);
    expect(alert.mock.calls[0]?.slice(0, 2)).toEqual(['Mug', 'Your card was declined.']);
    expect(front()).toBe('_confirmReceivedSendItem');
  });
});

test('a buyer who closed the sheet still learns whether the payment succeeded, unless they have signed out', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockClear().mockImplementation();
  await watch('phone');
  await unconfirmedRequests.keep('ann/mug', 1);
  await open('_listings', '_purchase');
  await finish();
  await act(async () => checkouts[0]?.fail());
  expect(alert.mock.calls[0]?.slice(0, 2)).toEqual(['Mug', 'Your card was declined.']);
  act(() => checkouts[0]?.succeed());
  await pass(1);
  expect(front()).toBe('_purchaseSuccess');
  await finish();
  await act(() => window.auth.signOut());
  await act(async () => checkouts[0]?.fail());
  expect(alert).toHaveBeenCalledTimes(1);
});

test.each([
  ['closed', 'a page lies over the show'],
  ['open', 'a page lies over the show'],
  ['closed', 'another show is on view'],
  ['open', 'another show is on view'],
])('with the sheet %s, a late receipt counts as unread while %s', async (sheet, what) => {
  const { swipe } = await watch('phone');
  const leave = () => (what === 'another show is on view' ? swipe(true) : root.navigate('profile'));
  const comeBack = () => (what === 'another show is on view' ? swipe(false) : root.goBack());
  await unconfirmedRequests.keep('ann/mug', 1);
  await open('_listings', '_purchase');
  if (sheet === 'closed') await finish();
  act(leave);
  act(() => checkouts[0]?.succeed());
  await pass(1);
  expect(front()).toBe(sheet === 'closed' ? undefined : '_purchaseSuccess');
  expect(await unconfirmedRequests.hasAny('ann')).toBe(true);
  act(comeBack);
  await pass(1);
  expect(front()).toBe('_purchaseSuccess');
  expect(await unconfirmedRequests.hasAny('ann')).toBe(false);
});

test('a receipt that is closed as soon as it opens counts as unread', async () => {
  await watch('wide');
  await unconfirmedRequests.keep('ann/mug', 1);
  await open('_purchase');
  act(() => checkouts[0]?.succeed());
  await pass(0.3);
  expect(front()).toBe('_purchaseSuccess');
  await finish();
  expect([front(), await unconfirmedRequests.hasAny('ann')]).toEqual([undefined, true]);
});

test('a guest who closes the sheet instead of entering the SMS code still sees the receipt', async () => {
  await watch('phone');
  await unconfirmedRequests.keep('ann/mug', 1);
  await open('_listings', '_purchase');
  act(() => checkouts[0]?.askForCode());
  await pass(1);
  expect(front()).toBe('_guestAccountSmsCode');
  await finish();
  expect(front()).toBe('_purchaseSuccess');
});

/**
 * The phone's back button; call this before the show opens. The returned function presses it, waits `seconds`, and
 * resolves to the screen in front.
 */
const backButton = () => {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  return async (seconds: number) => {
    act(() => void listen.mock.lastCall?.[1]({ type: 'hardwareBackPress', timeStamp: 0 }));
    await pass(seconds);
    return front();
  };
};

test('a guest who leaves the SMS code page with a double press of Back still sees the receipt', async () => {
  const pressBack = backButton();
  await watch('phone');
  await open('_listings', '_purchase');
  act(() => checkouts[0]?.askForCode());
  await pass(1);
  expect(await pressBack(0.4)).toBe('_purchaseSuccess');
  expect(await pressBack(1)).toBe('_purchaseSuccess');
  expect(await pressBack(1)).toBe('_listings');
});

test('a receipt that opens just before the buyer presses Back stays open', async () => {
  const pressBack = backButton();
  await watch('phone');
  await unconfirmedRequests.keep('ann/mug', 1);
  await open('_listings', '_purchase');
  await finish();
  act(() => checkouts[0]?.succeed());
  await pass(0.3);
  expect(await pressBack(1)).toBe('_purchaseSuccess');
  expect(await pressBack(1)).toBeUndefined();
});

test('a guest who left the checkout on a slow connection sees the receipt, and no SMS code page', async () => {
  await watch('phone');
  await unconfirmedRequests.keep('ann/mug', 1);
  await open('_listings', '_purchase');
  await finish();
  act(() => checkouts[0]?.askForCode());
  await pass(1);
  expect(front()).toBe('_purchaseSuccess');
  await finish();

  await unconfirmedRequests.keep('ann/mug', 1);
  await open('_listings', '_purchase');
  act(() => room.actions.current?.navigator?.goBack());
  await pass(1);
  await open('_purchase');
  act(() => checkouts.at(-2)?.askForCode());
  await pass(1);
  expect(front()).toBe('_purchase');
  await finish();
  expect(front()).toBe('_purchaseSuccess');
  await finish();

  await open('_listings', '_purchase');
  act(() => room.actions.current?.navigator?.goBack());
  await pass(1);
  act(() => checkouts.at(-1)?.askForCode());
  await pass(1);
  expect(front()).toBe('_purchaseSuccess');
});

test.each([['closed'], ['open']])(
  'with the sheet %s, a late receipt is not shown to another user who has signed in meanwhile',
  async (sheet) => {
    await watch('phone');
    for (const uid of ['ann', 'cleo']) await unconfirmedRequests.keep(`${uid}/mug`, 1);
    await open('_listings', '_purchase');
    act(() => room.actions.current?.navigator?.goBack());
    await pass(1);
    if (sheet === 'closed') await finish();
    await act(async () => {
      await window.auth.signOut();
      await window.auth.signInWithCustomToken(hub.accounts.customToken('cleo'));
    });
    act(() => checkouts[0]?.succeed());
    await pass(1);
    expect(front()).toBe(sheet === 'closed' ? undefined : '_listings');
  },
);

test('the message that the show is over reappears after a late receipt is closed', async () => {
  const { endShow } = await watch('phone');
  await unconfirmedRequests.keep('ann/mug', 1);
  await open('_listings', '_purchase');
  await act(async () => room.actions.current?.navigator?.goBack());
  endShow();
  await pass(2);
  expect(front()).toBe('_showIsOver');
  act(() => checkouts[0]?.succeed());
  await pass(1);
  expect(front()).toBe('_purchaseSuccess');
  await finish();
  expect(front()).toBe('_showIsOver');
});

test('a buyer who retried a slow payment sees only one receipt', async () => {
  await watch('phone');
  await unconfirmedRequests.keep('ann/mug', 1);
  await open('_listings', '_purchase');
  await act(async () => room.actions.current?.navigator?.goBack());
  await open('_purchase');
  act(() => checkouts[0]?.succeed());
  await pass(1);
  expect(front()).toBe('_purchase');
  act(() => checkouts.at(-1)?.succeed());
  await pass(1);
  expect(front()).toBe('_purchaseSuccess');
  await finish();
  expect(front()).toBeUndefined();
});

test('a bid closes the bidding page, but not an offer that has opened over it', async () => {
  await watch('phone');
  for (const isAsked of [true, false]) {
    await open('_auctionBiding');
    fireEvent.press(screen.getByText('Bid'));
    if (isAsked) send('bowl');
    for (let second = 0; second < 2; second++) await pass(1);
    expect(front()).toBe(isAsked ? '_confirmReceivedSendItem' : undefined);
    if (isAsked) await finish();
  }
});

test('a bid that succeeds after the bidding page was closed does not close the next page', async () => {
  await watch('phone');
  await open('_auctionBiding');
  const arrive = screen.getByText('Bid').props.onPress;
  await finish();
  await open('_listings');
  arrive();
  for (let second = 0; second < 2; second++) await pass(1);
  expect(front()).toBe('_listings');
});
