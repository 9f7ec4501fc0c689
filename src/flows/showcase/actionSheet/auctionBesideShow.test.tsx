import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Suspense } from 'react';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { ShowCaseNavigatorProvider } from '@/appComponents/showSheet/ShowCaseNavigatorProvider';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { nest } from '@/components/layout/nest';
import { useIsWideDesktopLayout } from '@/components/layout/useIsWideDesktopLayout';
import { RxAutoHangUpProviderForPage } from '@/components/navigation/RxAutoHangUpProviderForPage';
import { LiveStreamAuctionStatus } from '@/domain/enums/shows';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { AuctionContextProvider } from '@/flows/showcase/auction/context/AuctionContextProvider';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import WiredShowCaseActionsFlow from './WiredShowCaseActionsFlow';

jest.mock('./ShowCaseActionScreens', () => {
  const { wrapNavigatorScreen } = jest.requireActual('@/components/navigation/wrapNavigatorScreen');
  const page = wrapNavigatorScreen(() => null, { title: 'A page' });
  return {
    ShowCaseActionScreens: {
      ...{ _listings: page, _listingDetail: page, _auctionBiding: page, _catalogs: page },
      _confirmReceivedSendItem: page,
    },
  };
});
jest.mock('@/flows/showcase/context/useShowcaseRouteParams', () => ({ useShowcaseRouteParams: () => ({}) }));
jest.mock('@/components/layout/useIsMobileLayout', () => ({ useIsMobileLayout: () => false }));
jest.mock('@/components/layout/useIsWideDesktopLayout');

const hub = createHub();
const { documents } = hub;
routeFetchToHub(hub);
const window = provideCloud(openClient(hub));
const Root = createStackNavigator();
const show = CurrentShow.LiveShow.create({
  id: 'kiln',
  title: 'Kiln',
  primary: { userId: 'host', status: {} },
} as LiveStream);

let room: ReturnType<typeof useShowCaseContext>;
const Room = () => {
  room = useShowCaseContext();
  return <WiredShowCaseActionsFlow isHidden={false} earlyRequest={{ current: undefined }} />;
};
const enter = async ({ isNested = false } = {}) => {
  render(
    <ServiceFactoryProvider>
      <NavigationContainer>
        <Root.Navigator>
          <Root.Screen name="showcase">
            {() =>
              nest(
                <Suspense />,
                <CurrentShowProvider show={show} isNested={isNested} />,
                <AuctionContextProvider />,
                <ShowCaseNavigatorProvider />,
                <RxAutoHangUpProviderForPage />,
                <Room />,
              )
            }
          </Root.Screen>
        </Root.Navigator>
      </NavigationContainer>
    </ServiceFactoryProvider>,
  );
  await act(() => sleep(100));
};
const startAuction = (id: string) =>
  act(async () => {
    const createdAt = window.Timestamp.now();
    documents.set(`liveStreams/kiln/auctions/${id}`, { status: LiveStreamAuctionStatus.Ongoing, createdAt });
    await sleep(100);
  });
const endAuction = (id: string) =>
  documents.update(`liveStreams/kiln/auctions/${id}`, { status: LiveStreamAuctionStatus.Closed });
const goBack = () => act(async () => room.actions.current?.navigator?.goBack());
/** Waits until exactly these pages are open in the panel, the last one on top. */
const shows = (...screens: string[]) =>
  waitFor(() => expect(room.sheetScreens$.value).toEqual(screens), { timeout: 3000 });

beforeEach(() => {
  jest.mocked(useIsWideDesktopLayout).mockReturnValue(true);
  documents.set('liveStreams/kiln/listings/mug', { name: 'Mug', createdAt: window.Timestamp.now() });
});

test('beside a wide show, each auction opens by itself once, but not over a page that the viewer has opened', async () => {
  await startAuction('first');
  await enter();
  await shows('_listings', '_auctionBiding');
  await act(async () => room.actions.current?.present('_listingDetail', {} as never));
  await shows('_listings', '_auctionBiding', '_listingDetail');
  await act(async () => room.actions.current?.finish());
  await shows('_listings', '_auctionBiding');
  await goBack();
  await act(() => sleep(100));
  await shows('_listings');

  endAuction('first');
  await startAuction('second');
  await shows('_listings', '_auctionBiding');
  await goBack();
  await act(async () => room.actions.current?.present('_listingDetail', {} as never));
  endAuction('second');
  await startAuction('third');
  await shows('_listings', '_listingDetail');

  await act(async () => room.actions.current?.finish());
  await shows('_listings', '_auctionBiding');
  endAuction('third');
});

test('an auction does not open until the viewer has answered an offer that opened by itself', async () => {
  await enter();
  await shows('_listings');
  await act(async () => room.actions.current?.finish());
  const question = ['_confirmReceivedSendItem', {} as never, { opensByItself: true }] as const;
  await act(async () => room.actions.current?.present(...question));
  await startAuction('offered');
  await act(() => sleep(600));
  await shows('_confirmReceivedSendItem');
  await act(async () => room.actions.current?.finish());
  await shows('_auctionBiding');
  endAuction('offered');
});

test('no auction opens by itself in a preview, in a smaller window, or for the host', async () => {
  await startAuction('fourth');
  await enter({ isNested: true });
  await shows();
  screen.unmount();

  jest.mocked(useIsWideDesktopLayout).mockReturnValue(false);
  await enter();
  await shows();
  screen.unmount();

  jest.mocked(useIsWideDesktopLayout).mockReturnValue(true);
  await window.auth.signInWithCustomToken(hub.accounts.customToken('host'));
  await enter();
  await shows('_catalogs');
});
