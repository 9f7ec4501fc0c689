/*
 * Tests the show's product list and the host's inventory selector against an in-memory backend.
 * The hub holds the documents and answers fetch, while a spy on fetch counts requests and can make
 * one fail. Each test opens a page inside the providers it needs, then types or presses and
 * compares the product names on screen. The hub, the client and the documents are shared by all
 * the tests, so a change made in one is still there in the next.
 */
import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { type ReactElement, Suspense } from 'react';
import { FlatList, View } from 'react-native';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { ShowCaseNavigatorProvider } from '@/appComponents/showSheet/ShowCaseNavigatorProvider';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';
import { nest } from '@/components/layout/nest';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { shareLocalConnection } from '@/services/cloud/local/connection';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import WiredInventoryListingSelector from './WiredInventoryListingSelector';
import { WiredListingListPageContent } from './WiredListingListPageContent';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

const hub = createHub();
const window = provideCloud(openClient(hub));
shareLocalConnection(window.connection);
routeFetchToHub(hub);
/**
 * Set after fetch has been routed to the hub, so the spy wraps that routed version. A Jest spy
 * calls through by default, so requests still reach the hub unless a one-time answer is queued.
 */
const ask = jest.spyOn(globalThis, 'fetch');

const names = ['Blue mug', 'Red mug', 'Moon vase'];
// The times are 1000, 999 and 998 ms, so each product is older than the one before it. Every
// product is stored twice, once for the show and once for the seller's store, because the two
// components under test list different collections.
names.forEach((name, place) => {
  const listing = { name, price: 20, createdAt: window.Timestamp.fromMillis(1000 - place) };
  for (const collection of ['liveStreams/kiln/listings', 'stores/ann/listings'])
    hub.documents.set(`${collection}/${name}`, listing);
});
const show = CurrentShow.LiveShow.create({
  id: 'kiln',
  title: 'Kiln',
  primary: { userId: 'ann', profile: { id: 'ann' } },
} as LiveStream);

const Sheet = createStackNavigator();
/** Runs `work`, and waits until the page has updated. */
const after = (work: () => unknown, time = 60) =>
  act(async () => {
    // Both the work and the wait happen inside act, so state updates that arrive during the pause
    // are flushed before the test goes on.
    await work();
    await sleep(time);
  });
const open = async (page: ReactElement) => {
  // An empty view is rendered first, so that the real tree mounts inside the asynchronous act,
  // where suspended parts have time to resolve.
  const { rerender } = render(<View />);
  await after(() =>
    rerender(
      nest(
        <View />,
        <Suspense />,
        <ServiceFactoryProvider />,
        <CurrentShowProvider show={show} />,
        <ShowCaseNavigatorProvider />,
        <NavigationContainer>
          <Sheet.Navigator>
            <Sheet.Screen name="_listings">{() => page}</Sheet.Screen>
          </Sheet.Navigator>
        </NavigationContainer>,
      ),
    ),
  );
  const { parent } = await waitFor(() => screen.UNSAFE_getByType(FlatList));
  // No native layout takes place in a test, so the width of 360 is supplied by hand to the view
  // around the list.
  await after(() => fireEvent(parent ?? screen.root, 'layout', { nativeEvent: { layout: { width: 360 } } }));
};
/**
 * Filters the fixed array of names, so the result says which products are visible, not in what
 * order they stand on screen.
 */
const shown = () => names.filter((name) => screen.queryByText(name));
/**
 * Waits 400 ms instead of the usual 60, to leave time for a search that does not start at once.
 */
const type = (text: string) =>
  after(() => fireEvent.changeText(screen.getByPlaceholderText('Search...'), text), 400);

test('a search filters the show’s products, and spaces alone send no request', async () => {
  await open(<WiredListingListPageContent showSearchBar onSelect={() => {}} />);
  expect(shown()).toEqual(names);
  // Forgets the requests made while the page opened. The count of 0 after the spaces and the count
  // of 1 after "mug" both start from here.
  ask.mockClear();
  await type('  ');
  expect([shown(), ask.mock.calls.length]).toEqual([names, 0]);
  await type('mug');
  await waitFor(() => expect(shown()).toEqual(['Blue mug', 'Red mug']));
  expect(ask).toHaveBeenCalledTimes(1);
  // No name contains "mugx", so this is a successful answer without hits, unlike the failed search
  // tested further down.
  await type('mugx');
  await screen.findByText(/Your search does not match any products/);
  expect(shown()).toEqual([]);
  await type('');
  expect(shown()).toEqual(names);
});

test('products that the host has moved ignore presses for a moment', async () => {
  // Guards without children are left out, so an idle guard does not count.
  const guards = () =>
    screen.UNSAFE_queryAllByType(SecondPressGuard).filter(({ children }) => children.length);
  await open(<WiredListingListPageContent showSearchBar={false} onSelect={() => {}} />);
  // The pause lets guards from the first rendering run out; the next line checks that none is left
  // before the product is moved.
  await after(() => {}, 600);
  expect([shown(), guards()]).toEqual([names, []]);
  const vase = 'liveStreams/kiln/listings/Moon vase';
  // The oldest product becomes the newest. Only one document changes, yet a guard is expected on
  // all three products.
  await after(() => hub.documents.update(vase, { createdAt: window.Timestamp.now() }));
  expect(guards()).toHaveLength(names.length);
});

test.each([
  ['the show’s products', <WiredListingListPageContent key="show" showSearchBar onSelect={() => {}} />],
  ['the inventory', <WiredInventoryListingSelector key="store" type="single" onSelectListing={() => {}} />],
])(
  'a failed search in %s offers a retry, and shows neither other products nor "no matches"',
  async (_list, page) => {
    // Signs in as the seller of the show, whose store holds the inventory that the second case
    // lists.
    await window.auth.signInWithCustomToken(hub.accounts.customToken('ann'));
    await open(page);
    await screen.findByText('Moon vase');
    // The second round starts with the first round's hits on screen, so it also proves that a
    // failed search does not leave older results standing.
    for (const [word, hits] of [
      ['vase', ['Moon vase']],
      ['mug', ['Blue mug', 'Red mug']],
    ] as const) {
      // Only the next request fails with status 400. The one sent by the retry goes through to the
      // hub and brings the hits.
      ask.mockResolvedValueOnce(new Response('{}', { status: 400 }));
      await type(word);
      const retry = await screen.findByText('Retry');
      expect([shown(), screen.queryByText(/does not match/)]).toEqual([[], null]);
      await after(() => fireEvent.press(retry));
      await waitFor(() => expect(shown()).toEqual(hits));
    }
  },
);

test('selected products are returned in the order in which each was first selected', async () => {
  await window.auth.signInWithCustomToken(hub.accounts.customToken('ann'));
  const onSelectListings = jest.fn();
  await open(<WiredInventoryListingSelector type="multiple" onSelectListings={onSelectListings} />);
  await screen.findByText('Red mug');
  // Red on, Blue on, Red off, Moon on, Red on, Blue off: Red and Moon remain. Red comes first
  // because it was selected before Moon the first time, although its last selection came later.
  for (const name of ['Red mug', 'Blue mug', 'Red mug', 'Moon vase', 'Red mug', 'Blue mug'])
    await after(() => fireEvent.press(screen.getByText(name)), 0);
  await after(() => fireEvent.press(screen.getByText('Add Listings (2)')), 0);
  expect(onSelectListings.mock.calls[0][0].map(({ id }: { id: string }) => id)).toEqual([
    'Red mug',
    'Moon vase',
  ]);
});
