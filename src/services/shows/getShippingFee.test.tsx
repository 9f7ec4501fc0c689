import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { waitFor } from '@testing-library/react-native';
import { firstValueFrom, take, toArray } from 'rxjs';
import type { Address } from '@/domain/address/Address';
import { messagesMissed$ } from '@/services/async/messagesMissed$';
import { provideCloud } from '@/services/cloud';
import { getShippingFee } from './getShippingFee';

const hub = createHub();
const { documents, accounts } = hub;
const window = provideCloud(openClient(hub));

const home: Address = {
  firstName: 'Ann',
  lastName: 'Lee',
  email: 'ann@example.com',
  primaryPhone: '3125550142',
  line1: '1 Lake Shore Dr',
  city: 'Dallas',
  state: 'TX',
  country: 'US',
  postalCode: '75204',
};
const openParcel = {
  sellerId: 'ines',
  buyerId: 'ann',
  orderGroupStatus: 'open',
  shippingLabelStatus: { noLabel: true },
  shippingAddress: { ...home },
};
const feeTo = (address: Address | undefined) =>
  firstValueFrom(getShippingFee({ requireShipping: true }, 'ines', address, undefined));

beforeAll(async () => {
  documents.set('stores/ines', { shippingFee: 7 });
  documents.set('readonlyProfiles/ann', {});
  await window.auth.signInWithCustomToken(accounts.customToken('ann'));
});

test.each([
  [
    'free if an open order goes to the same address in upper case',
    { shippingAddress: { ...home, city: ' DALLAS ' } },
    0,
  ],
  [
    'charged if the open order goes to another address',
    { shippingAddress: { ...home, line1: '2 Lake Shore Dr' } },
    7,
  ],
  [
    'charged if the open order’s address has an empty second line',
    { shippingAddress: { ...home, line2: '' } },
    7,
  ],
  ['charged if the open order has no shipping address', { shippingAddress: undefined }, 7],
  ['charged if the open order already has a shipping label', { shippingLabelStatus: { noLabel: false } }, 7],
  ['charged if the earlier order is no longer open', { orderGroupStatus: 'fulfilling' }, 7],
  ['charged if the open order is from another seller', { sellerId: 'moss' }, 7],
])('shipping is %s', async (_order, differences, fee) => {
  documents.set('orders/earlier', { ...openParcel, ...differences });
  expect([await feeTo(home), await feeTo(undefined)]).toEqual([fee, 7]);
});

test("a store's own fee is returned at once, and the default fee is null, not 0, until it can be fetched", async () => {
  const fetch = jest.spyOn(window.remoteConfig, 'fetchAndActivate');
  fetch.mockReturnValueOnce(new Promise(() => {}));
  expect(await feeTo(undefined)).toBe(7);

  documents.set('stores/ines', {});
  documents.set('config/remoteConfig', { goshippo_shipping_fee: 5 });
  fetch.mockReset();
  fetch.mockRejectedValueOnce(new Error('fetch-throttle'));
  const fees = firstValueFrom(
    getShippingFee({ requireShipping: true }, 'ines', undefined, undefined).pipe(take(2), toArray()),
  );
  await waitFor(() => expect(fetch).toHaveBeenCalled());
  fetch.mockRestore();
  expect(await fees).toEqual([null, 5]);
});

test('the default fee is requested again if the first request was lost with the connection', async () => {
  documents.set('stores/ines', {});
  documents.set('config/remoteConfig', { goshippo_shipping_fee: 5 });
  const fetch = jest.spyOn(window.remoteConfig, 'fetchAndActivate');
  fetch.mockReturnValueOnce(new Promise(() => {}));
  const fee = feeTo(undefined);
  await waitFor(() => expect(fetch).toHaveBeenCalled());
  messagesMissed$.next(undefined);
  expect(await fee).toBe(5);
});
