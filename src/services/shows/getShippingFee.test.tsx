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
  ['to an address written in another case', { shippingAddress: { ...home, city: ' DALLAS ' } }, 0],
  ['to another door', { shippingAddress: { ...home, line1: '2 Lake Shore Dr' } }, 7],
  ['to an address with an empty second line', { shippingAddress: { ...home, line2: '' } }, 7],
  ['that is collected', { shippingAddress: undefined }, 7],
  ['that is labelled', { shippingLabelStatus: { noLabel: false } }, 7],
  ['that is on its way', { orderGroupStatus: 'fulfilling' }, 7],
  ['from another seller', { sellerId: 'moss' }, 7],
])('beside an order %s, shipping costs what it should', async (_order, differences, fee) => {
  documents.set('orders/earlier', { ...openParcel, ...differences });
  expect([await feeTo(home), await feeTo(undefined)]).toEqual([fee, 7]);
});

test("a store's own fee waits for no other, and the market's is no gift while it can't be fetched", async () => {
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

test("the market's fee does not wait for a request that was lost with the line", async () => {
  documents.set('stores/ines', {});
  documents.set('config/remoteConfig', { goshippo_shipping_fee: 5 });
  const fetch = jest.spyOn(window.remoteConfig, 'fetchAndActivate');
  fetch.mockReturnValueOnce(new Promise(() => {}));
  const fee = feeTo(undefined);
  await waitFor(() => expect(fetch).toHaveBeenCalled());
  messagesMissed$.next(undefined);
  expect(await fee).toBe(5);
});
