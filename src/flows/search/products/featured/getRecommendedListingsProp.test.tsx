import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import type { LiveStream } from '@/domain/show/LiveStream';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { serviceFactory } from '@/services/registry/serviceFactory';
import { getRecommendedListingsProp } from './getRecommendedListingsProp';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

const hub = createHub();
const { documents } = hub;
const { Timestamp } = provideCloud(openClient(hub));
const offer = (path: string, day: number, fields = {}) =>
  documents.set(path, { createdAt: Timestamp.fromMillis(day), ...fields });

test('a store recommends the products of its live show, or else its own newest ones', async () => {
  for (const day of [1, 2, 3, 4, 5, 6]) offer(`stores/ines/publicListings/mug-${day}`, day);
  offer('liveStreams/kiln/listings/old', 1, { status: 'archived' });
  let shown = '';
  const recommended$ = getRecommendedListingsProp('ines', { id: 'kiln' } as LiveStream, serviceFactory);
  const following = recommended$.subscribe((listings) => {
    shown = listings.map(({ listing, liveShow }) => listing.id + (liveShow ? ' on air' : '')).join();
  });
  const shownAfter = async (change?: () => void) => {
    change?.();
    await sleep(20);
    return shown;
  };
  const ownProducts = 'mug-6,mug-5,mug-4,mug-3,mug-2';
  expect(await shownAfter()).toBe(ownProducts);
  expect(await shownAfter(() => offer('liveStreams/kiln/listings/vase', 2))).toBe('vase on air');
  expect(await shownAfter(() => documents.delete('liveStreams/kiln/listings/vase'))).toBe(ownProducts);
  following.unsubscribe();
});
