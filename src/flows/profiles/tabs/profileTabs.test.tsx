import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { layOutPage } from '@/components/layout/layOutPage';
import { kInvalidListingPrice } from '@/domain/listing/getSynthesizedListingPrices';
import { container, openProfilePage } from '@/flows/profiles/page/openProfilePage';
import { pricedVariantId } from '@/flows/profiles/storefrontTab/pricedVariantId';
import { sleep } from '@/services/async/sleep';
import { provideCloud, timeStampFromDate } from '@/services/cloud';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
jest.mock('@/components/playback/Video', () => ({ Video: () => null }));
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const measure = (width: number, height: number) => () => ({ x: 0, y: 0, width, height });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: measure(360, 700),
    measureFirstChildLayout: measure(360, 700),
    measureItemLayout: measure(120, 170),
  };
});

const hub = createHub();
const { documents } = hub;
provideCloud(openClient(hub));
routeFetchToHub(hub);
const askMarket = globalThis.fetch;
const asked: string[] = [];
const requests = (part: string) => asked.filter((address) => address.includes(part)).length;
let broken: string | undefined;
globalThis.fetch = async (input, init) => {
  asked.push(String(input));
  if (broken && String(input).includes(broken)) throw new Error('no connection');
  return askMarket(input, init);
};

const now = timeStampFromDate(new Date());
const person = (uid: string, profile: object) =>
  documents.set(`profiles/${uid}`, { firstName: uid, username: uid, createdAt: now, ...profile });
const seller = (uid: string) => {
  person(uid, { userType: 'verifiedSeller', storeFrontName: uid, urlCode: uid });
  documents.set(`stores/${uid}`, { name: uid, createdAt: now });
};
seller('empty');
seller('kiln');
for (const name of ['Mug', 'Vase'])
  documents.set(`stores/kiln/publicListings/${name}`, {
    name,
    price: 20,
    quantity: 1,
    status: 'active',
    createdAt: now,
    updatedAt: now,
  });

const layOut = () => act(async () => layOutPage());

// Loads the lazy tabs in advance, so that no test has to wait for them.
beforeAll(async () => {
  await import('@/flows/profiles/storefrontTab/SellerStorefrontTabContent');
  await import('./SellerClipsTabContent');
}, 60_000);

test('the profile of a seller without any content shows that it is empty', async () => {
  openProfilePage('profile', { uid: 'empty' });
  await screen.findByText("There's nothing here. ");
});

test('the store is searched only when the user pauses typing', async () => {
  openProfilePage('profile', { uid: 'kiln' });
  const field = await screen.findByPlaceholderText('Search storefront products...');
  await layOut();
  await screen.findByText('Vase');
  expect(screen.queryByRole('tab')).toBeNull();
  for (const text of ['m', 'mu', 'mug']) fireEvent.changeText(field, text);
  expect(screen.queryByText('Vase')).toBeNull();
  await screen.findByText('Mug');
  expect(requests('public-listings:search')).toBe(1);
  fireEvent.changeText(field, 'lamp');
  await screen.findByText(/does not match any products/);
  fireEvent.changeText(field, '');
  await screen.findByText('Vase');
});

test('a pressed video opens in a list that contains only the seller’s videos', async () => {
  for (const [id, age] of [
    ['dawn', 2],
    ['noon', 1],
  ] as const)
    documents.set(`clips/${id}`, {
      sellerId: 'kiln',
      createdAt: new Date(2025, 0, 9 - age).toISOString(),
      metaData: { videoTitle: id, status: 'processed', isPrivate: false },
    });
  openProfilePage('profile', { uid: 'kiln', initialTab: 'Clips' });
  await screen.findByRole('tab', { name: 'Clips' });
  await layOut();
  fireEvent.press(await screen.findByRole('button', { name: 'dawn' }));
  await waitFor(() => expect(container.getCurrentRoute()?.name).toBe('_anyVideoClips'));
  expect(container.getCurrentRoute()?.params).toMatchObject({
    index: 1,
    source: { videos: [{ id: 'noon' }, { id: 'dawn' }] },
  });
  await act(() => sleep(30)); // the page's last updates
});

test('a failed request is sent again only when the user presses "Retry"', async () => {
  broken = 'stores/kiln/reviews:search';
  openProfilePage('profile', { uid: 'kiln', initialTab: 'Clips' });
  await screen.findByRole('tab', { name: 'Clips' });
  await layOut();
  const retry = await screen.findByText('Retry');
  const before = requests(broken);
  await act(() => sleep(200));
  expect(requests(broken)).toBe(before);
  broken = undefined;
  fireEvent.press(retry);
  await waitFor(() => expect(screen.queryByText('Retry')).toBeNull());
});

test.each([
  ['the listing itself if it has a price', { price: 20, variants: [{ id: 'a', price: 9 }] }, undefined],
  [
    'the first visible variant with a price if the listing has none',
    {
      price: kInvalidListingPrice,
      variants: [
        { id: 'hidden', price: 9, hidden: true },
        { id: 'none', price: kInvalidListingPrice },
        { id: 'sale', price: kInvalidListingPrice, discountPrice: 8 },
      ],
    },
    'sale',
  ],
])('the shipping fee is requested for %s', (_, listing, variantId) => {
  expect(pricedVariantId(listing)).toBe(variantId);
});
