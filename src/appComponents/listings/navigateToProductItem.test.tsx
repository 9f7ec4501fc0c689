import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { act, renderHook } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { UNREACHABLE } from '@/api/errors';
import type { ProductItem } from '@/domain/listing/ProductItem';
import { provideCloud } from '@/services/cloud';
import { useNavigateToProductItem } from './useNavigateToProductItem';

const mockOpened: unknown[] = [];
const mockOpen = (name: string, params: object) => mockOpened.push([name, params]);
jest.mock('@/components/navigation/useRootNavigation', () => ({
  useRootNavigation: () => ({ push: mockOpen, navigate: mockOpen }),
}));
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});

const hub = createHub();
const { transport } = provideCloud(openClient(hub));
hub.documents.set('liveStreams/kiln', { title: 'Kiln opening' });
hub.documents.set('stores/ann/publicListings/vase', { name: 'Moon vase', quantity: 0 });

const vase: ProductItem = { id: 'vase', listingId: 'vase', sellerId: 'ann', name: 'Old name' };
const onAir = (liveStreamId: string): ProductItem => ({ ...vase, source: 'LiveStream', liveStreamId });

test.each<[what: string, item: ProductItem, opened: unknown[], alerts: string[]]>([
  [
    'a product of a live show opens in the show',
    onAir('kiln'),
    [['showcase', { urlCode: 'live_show_kiln', present: 'listing_vase' }]],
    [],
  ],
  [
    'an alert explains that the show of a product no longer exists',
    onAir('none'),
    [],
    ['Show does not exist or has ended'],
  ],
  [
    "a store's product opens with the latest data from the server",
    vase,
    [['storeListingDetail', { storeId: 'ann', listingId: 'vase', listing: { name: 'Moon vase' } }]],
    [],
  ],
  [
    'a deleted product still opens, but cannot be bought',
    { ...vase, listingId: 'gone' },
    [['storeListingDetail', { listing: { name: 'Old name', nonPurchasable: true } }]],
    [],
  ],
])('%s', async (_what, item, opened, alerts) => {
  mockOpened.length = 0;
  alert.mockClear();
  const { result } = renderHook(useNavigateToProductItem);
  await act(() => result.current(item, { scene: 'featured_product' }));
  expect(mockOpened).toMatchObject(opened);
  expect(alert.mock.calls.map(([title]) => title)).toEqual(alerts);
});

test.each([onAir('not-read-before'), vase])(
  'without a connection, a press ends with an alert (%#)',
  async (item) => {
    transport.cut();
    alert.mockClear();
    const { result } = renderHook(useNavigateToProductItem);
    await act(() => result.current(item, { scene: 'featured_product' }));
    expect(alert.mock.calls.map(([title]) => title)).toEqual([UNREACHABLE]);
    transport.mend();
  },
);
