import { createHub } from '@backend/hub/hub';
import { openSignedIn } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { type ComponentType, Suspense } from 'react';
import { Alert, FlatList } from 'react-native';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { ShowCaseNavigatorProvider } from '@/appComponents/showSheet/ShowCaseNavigatorProvider';
import { nest } from '@/components/layout/nest';
import { Markdown } from '@/components/markdown/Markdown';
import type { Listing } from '@/domain/listing/Listing';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { SendGiftToFriendPage } from '@/flows/referralGifting/send/SendGiftToFriendPage';
import { SelectedInventoryListing } from '@/flows/seller-application/storefront/SelectedInventoryListing';
import { SelectedSection } from '@/flows/seller-application/storefront/SelectedSection';
import { WiredAnswerTwoWayStreaming } from '@/flows/showcase/incomingCall/WiredAnswerTwoWayStreaming';
import LiveStreamCatalogsPage from '@/flows/showcase/listings/LiveStreamCatalogsPage';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import type { ListingSnapshot } from '@/services/listings/ListingFirestoreHelper';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { storeDoc } from '@/services/shows/showDocuments';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
// Renders menus as if they were always open.
jest.mock('@/components/menus/HoldItem', () => ({
  HoldItem: ({ component }: { component: (menu: object) => unknown }) =>
    component({ close: (action: () => void) => action() }),
}));
jest.mock('@/components/modals/AppModal', () => ({
  __esModule: true,
  default: ({ children }: { children: unknown }) => children,
}));
const alert = jest.spyOn(Alert, 'alert').mockImplementation();

const hub = createHub();
const { documents } = hub;
routeFetchToHub(hub);
const mug = { id: 'mug', name: 'Mug', price: 20 };
const liveStream = {
  id: 'kiln',
  title: 'Kiln',
  primary: { userId: 'ines', device: 'desk', profile: { id: 'ines' } },
  secondary: { userId: 'ann', device: null, profile: { id: 'ann' } },
};
let storefront: ListingSnapshot[] = [];

// Ann opens pages that belong to Ines, so the access rules refuse her writes, as after an expired session.
beforeAll(async () => {
  for (const uid of ['ann', 'ines']) {
    hub.accounts.put({ uid });
    documents.set(`profiles/${uid}`, { firstName: uid });
  }
  documents.set('liveStreams/kiln', liveStream);
  const window = provideCloud(await openSignedIn(hub, 'ann'));
  // The newest three are featured, which leaves one listing with a "Feature" button.
  ['mug', 'jug', 'cup', 'urn'].forEach((id, place) => {
    const listing = { ...mug, id, createdAt: window.Timestamp.fromMillis(place) };
    documents.set(`liveStreams/kiln/listings/${id}`, listing);
  });
  documents.set('stores/ines/publicListings/mug', mug);
  storefront = (await storeDoc('ines').collection<Listing>('publicListings').get()).docs;
});

const Stack = createStackNavigator();
const open = async (Page: ComponentType) => {
  render(
    nest(
      <Suspense />,
      <ServiceFactoryProvider />,
      <CurrentShowProvider show={CurrentShow.LiveShow.create(liveStream as unknown as LiveStream)} />,
      <ShowCaseNavigatorProvider />,
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="page" component={Page} />
        </Stack.Navigator>
      </NavigationContainer>,
    ),
  );
  await act(() => sleep(100));
  for (const { parent } of screen.UNSAFE_queryAllByType(FlatList))
    if (parent?.props.onLayout) fireEvent(parent, 'layout', { nativeEvent: { layout: { width: 360 } } });
};
const down = { error: { status: 'UNAVAILABLE', message: 'Back in a minute.' } };

const Storefront = () => <SelectedSection storeReels={storefront} />;
const InventoryTile = () => <SelectedInventoryListing listing={mug} size={90} isSelected={false} />;
const GiftLink = () => <SendGiftToFriendPage gift={{ id: 'gift', listing: mug } as never} />;
const refused = /insufficient permissions/;
const offline = /^Back in a minute.$/;

test.each<[button: string, page: string, Page: ComponentType, reason: RegExp]>([
  ['Feature', "the show's products", LiveStreamCatalogsPage, refused],
  ['Remove from show', "the show's products", LiveStreamCatalogsPage, refused],
  ['Move to top', 'the storefront', Storefront, refused],
  ['Delete', 'the storefront', Storefront, refused],
  ['Mug', 'an inventory tile', InventoryTile, offline],
  ['Message', 'the page of a gift', GiftLink, offline],
  ['Email', 'the page of a gift', GiftLink, offline],
  ['Copy Link', 'the page of a gift', GiftLink, offline],
  ['Answer', 'an incoming call', WiredAnswerTwoWayStreaming, offline],
  ['Decline', 'an incoming call', WiredAnswerTwoWayStreaming, offline],
  [
    'our rules',
    'a Markdown text',
    () => <Markdown text="Read [our rules](javascript:alert(1))" />,
    /web page/,
  ],
])(
  'if "%s" on %s fails, one alert shows the reason, and the control stays on the screen',
  async (button, _, Page, reason) => {
    await open(Page);
    alert.mockClear();
    const api = jest.spyOn(globalThis, 'fetch');
    api.mockImplementation(async () => Response.json(down, { status: 503 }));
    const control = () =>
      [...screen.queryAllByLabelText(button), ...screen.queryAllByText(button)][0] ?? screen.root;
    await act(async () => fireEvent.press(control()));
    const confirm = alert.mock.lastCall?.[2]?.find(({ text }) => text === 'Confirm');
    if (confirm) {
      alert.mockClear();
      await act(async () => confirm.onPress?.());
    }
    await waitFor(() => expect(alert).toHaveBeenCalled());
    await act(() => sleep(50));
    api.mockRestore();
    expect(alert.mock.calls.map(([text]) => text)).toEqual([expect.stringMatching(reason)]);
    expect(control()).toBeOnTheScreen();
  },
);
