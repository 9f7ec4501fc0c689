import type { ShippingMode } from '@/domain/enums/shows';
import type { Listing } from '@/domain/listing/Listing';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { Store } from '@/domain/show/Store';
import { getCurrentShowShippingModes } from './getCurrentShowShippingModes';

test.each([
  [['shipping', 'locker'], ['shipping'], 'shipping'],
  [['pickup', 'locker', null], ['pickup'], 'pickup'],
  // If the app knows none of the store's modes, the order contains none: the server decides on mode and price.
  [['locker'], [], 'shipping'],
  [['shipping', 'pickup'], ['shipping', 'pickup'], 'shipping'],
])('a store with the shipping modes %j offers %j, first %s', (stored, shippingModes, activeShippingMode) => {
  const show = CurrentShow.Seller.create({ id: 'ines' }, { id: 'ines' } as Store);
  const preferredShippingModes = stored as ShippingMode[];
  expect(
    getCurrentShowShippingModes(show, { id: 'mug' } as Listing, { preferredShippingModes }),
  ).toMatchObject({ shippingModes, activeShippingMode });
});
