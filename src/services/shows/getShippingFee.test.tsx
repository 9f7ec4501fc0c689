import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { firstValueFrom } from 'rxjs';
import type { Address } from '@/domain/address/Address';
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
