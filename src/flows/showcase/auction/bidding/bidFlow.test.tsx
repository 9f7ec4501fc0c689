import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { type PropsWithChildren, Suspense } from 'react';
import { BehaviorSubject } from 'rxjs';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { AppModalProvider } from '@/components/modals/AppModalProvider';
import { sampleAddress } from '@/domain/address/sampleAddress';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { AuctionContext, type AuctionContextProps } from '@/flows/showcase/auction/context/AuctionContext';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { CancelError } from '@/services/errors/CancelError';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { BidHistoryManager } from './BidHistoryManager';
import { FirstBidQuestionProvider } from './FirstBidQuestionProvider';
import { useBidFlow } from './useBidFlow';

interface Form {
  onCreated(): void;
  onComplete(address: object): void;
}
const opened: [screen: string, form: Form][] = [];
/** The sheet's top screen. */
let mockScreen: string | undefined;
const mockActions = {
  current: {
    present: (screen: string, form: Form) => {
      mockScreen = screen;
      opened.push([screen, form]);
    },
    finish: jest.fn(),
    navigator: { getCurrentRoute: () => ({ name: mockScreen }) },
  },
};
const mockPresentLogin = jest.fn();
jest.mock('@/appComponents/showSheet/useShowCaseContext', () => ({
  useShowCaseContext: () => ({ actions: mockActions }),
}));
jest.mock('@/appComponents/login/usePresentLogin', () => ({ usePresentLogin: () => mockPresentLogin }));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
let mockAuctionId = 'mug';
jest.mock('@/flows/showcase/auction/context/useAuctionMoment', () => ({
  useAuctionMoment: () => ({ auction: { id: mockAuctionId, listing: { name: 'Mug' } } }),
}));

const hub = createHub();
const window = provideCloud(openClient(hub));
routeFetchToHub(hub);
const show = CurrentShow.LiveShow.create({ id: 'show', title: 'Show' } as LiveStream);
const activeAuctionId$ = new BehaviorSubject<string | undefined>(mockAuctionId);
const Room = ({ children }: PropsWithChildren) => (
  <ServiceFactoryProvider>
    <CurrentShowProvider show={show}>
      <AuctionContext value={{ activeAuctionId$ } as AuctionContextProps}>
        <AppModalProvider>
          <FirstBidQuestionProvider>
            <Suspense>{children}</Suspense>
          </FirstBidQuestionProvider>
        </AppModalProvider>
      </AuctionContext>
    </CurrentShowProvider>
  </ServiceFactoryProvider>
);
const placeBidAsync = jest.fn(async () => {});
let bidWithLogin: ReturnType<typeof useBidFlow>;
const BidButton = () => {
  bidWithLogin = useBidFlow({ isBidding: false, placeBidAsync });
  return null;
};
const after = (work: () => unknown, time = 40) =>
  act(async () => {
    await work();
    await sleep(time);
  });

test('the bid button works as soon as it appears, without loading more data first', async () => {
  hub.accounts.put({ uid: 'dan' });
  hub.documents.set('privateProfiles/dan', { defaultPayment: '1', defaultAddress: sampleAddress });
  await window.auth.signInWithCustomToken(hub.accounts.customToken('dan'));
  render(<Room />);
  await after(() => {}, 200);
  window.transport.cut();
  await after(() =>
    screen.rerender(
      <Room>
        <BidButton />
      </Room>,
    ),
  );
  await after(() => void bidWithLogin(20));
  const question = screen.queryByText('$20.00');
  window.transport.mend();
  await after(() => window.auth.signOut());
  expect(question).toBeTruthy();
});

test('a new user signs in, adds a card and an address, confirms the first bid, and bids the price they pressed', async () => {
  const showButton = (isShown: boolean) =>
    after(() => screen.rerender(<Room>{isShown && <BidButton />}</Room>));
  const answer = (text: string) => after(() => fireEvent.press(screen.getByText(text)));
  render(
    <Room>
      <BidButton />
    </Room>,
  );
  await after(() => {});
  const bid = (price: number) => after(() => void bidWithLogin(price));

  mockPresentLogin.mockRejectedValueOnce(new CancelError());
  await bid(21);
  expect(opened).toEqual([]);

  hub.accounts.put({ uid: 'cat' });
  mockPresentLogin.mockImplementation(() =>
    window.auth.signInWithCustomToken(hub.accounts.customToken('cat')),
  );
  await bid(22);
  expect(opened).toMatchObject([
    ['_newPayment', { tip: 'Note: you have to add a credit card in order to bid.' }],
  ]);
  // The form replaces a bid button in the sheet.
  await showButton(false);
  hub.documents.set('payments/cat/creditCards/1', { type: 'Visa' });
  await after(() => opened[0]?.[1].onCreated(), 550);
  expect(opened.map(([screen]) => screen)).toEqual(['_newPayment', '_address_create']);
  expect(mockActions.current.finish).toHaveBeenCalledTimes(1);
  // The user leaves the form while the address is being saved.
  mockScreen = '_listingDetail';
  await after(() => opened[1]?.[1].onComplete(sampleAddress), 100);
  expect(mockActions.current.finish).toHaveBeenCalledTimes(1);
  await screen.findByText('$22.00');

  await answer('Nevermind');
  await showButton(true);
  await bid(99);
  mockAuctionId = 'vase';
  activeAuctionId$.next('vase');
  await showButton(true);
  await waitFor(() => expect(screen.queryByText('$99.00')).toBeNull());

  await bid(23);
  await screen.findByText('$23.00');
  expect(placeBidAsync).not.toHaveBeenCalled();
  await showButton(false);
  // As if the database hadn't reported the new card yet.
  await after(() => hub.documents.delete('payments/cat/creditCards/1'));
  // A busy phone reports two presses at once, and a second press of Enter reaches the button while the dialog is closing.
  const { onPress } = screen.UNSAFE_getByProps({ text: 'Yes, send my bid' }).props;
  act(() => {
    onPress();
    onPress();
  });
  await after(onPress);
  await after(() => hub.documents.set('payments/cat/creditCards/1', { type: 'Visa' }));
  await showButton(true);
  await bid(30);
  expect(placeBidAsync.mock.calls).toEqual([[23], [30]]);
  expect(opened).toHaveLength(2);

  const nextDay = Date.now() + 25 * 60 * 60 * 1000;
  expect(await new BidHistoryManager().getIsFirstBidForShow('show')).toBe(false);
  jest.spyOn(Date, 'now').mockReturnValue(nextDay);
  expect(await new BidHistoryManager().getIsFirstBidForShow('show')).toBe(true);
});

test.each([true, false])(
  'a price is never bid on the next product (first bid in the show: %s)',
  async (isFirst) => {
    placeBidAsync.mockClear();
    const uid = `eve ${isFirst}`;
    hub.accounts.put({ uid });
    hub.documents.set(`privateProfiles/${uid}`, { defaultPayment: '1', defaultAddress: sampleAddress });
    await window.auth.signOut();
    jest.spyOn(BidHistoryManager.prototype, 'getIsFirstBidForShow').mockResolvedValue(isFirst);
    const room = () => (
      <Room>
        <BidButton />
      </Room>
    );
    render(room());
    await after(() => {});
    const offerWhileSigningIn = (next: string) =>
      mockPresentLogin.mockImplementationOnce(async () => {
        await window.auth.signInWithCustomToken(hub.accounts.customToken(uid));
        mockAuctionId = next;
        activeAuctionId$.next(next);
        screen.rerender(room());
      });
    offerWhileSigningIn(`after ${uid}`);
    await after(() => void bidWithLogin(40), 200);
    expect(screen.queryByText('$40.00')).toBeNull();
    expect(placeBidAsync).not.toHaveBeenCalled();
    await after(() => void bidWithLogin(50), 200);
    expect([screen.queryByText('$50.00') !== null, placeBidAsync.mock.calls]).toEqual(
      isFirst ? [true, []] : [false, [[50]]],
    );
    // The next product has arrived, and the button still shows the one before.
    activeAuctionId$.next('undrawn');
    await after(() => void bidWithLogin(60), 200);
    expect([screen.queryByText('$60.00') !== null, placeBidAsync.mock.calls.flat()]).toEqual([
      false,
      isFirst ? [] : [50],
    ]);
  },
);
