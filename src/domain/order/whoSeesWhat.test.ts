import type { Order, OrderMode } from './Order';
import {
  getGiftingParties,
  getOrderPrimaryRelatedProfile,
  maySeeDestination,
  showsPersonBesideAddress,
} from './orderParties';
import { reviewControlOf, showsThankYouRow } from './orderVideos';
import { shippingActionOf } from './sellerActions';

const plain: Order = { id: 'o', buyerId: 'bo', sellerId: 'host', status: 'completed' };
const gift: Order = {
  ...plain,
  gifting: { recipientId: 'cleo', recipient: { id: 'cleo' }, status: 'ACCEPTED' },
};
const hostsGift: Order = { ...gift, buyerId: 'host' };

test.each<[string, Order, OrderMode, string, string]>([
  ['a buyer', plain, 'buyer', 'bo', 'about host, picture'],
  ['the buyer of a pickup order', { ...plain, shippingMethod: 'pickup' }, 'buyer', 'bo', 'about host, place'],
  ['a seller', plain, 'seller', 'host', 'about bo, picture'],
  ['the giver of a gift', gift, 'buyer', 'bo', 'about host, no address, receiver cleo, seller host'],
  ['the receiver of a gift', gift, 'buyer', 'cleo', 'about host, place, sender bo, seller host'],
  ['the seller of a gift', gift, 'seller', 'host', 'about bo, place'],
  ['a seller who gives a gift', hostsGift, 'seller', 'host', 'about cleo, picture, receiver cleo'],
  [
    'a seller who gives a gift, in the list of purchases',
    hostsGift,
    'buyer',
    'host',
    'about cleo, picture, receiver cleo',
  ],
  ['the receiver of a seller’s gift', hostsGift, 'buyer', 'cleo', 'about host, picture, sender host'],
])('the order page shows the right people and address to %s', (_, order, mode, uid, seen) => {
  const mark = showsPersonBesideAddress(mode, uid, order) ? 'picture' : 'place';
  expect(
    [
      `about ${getOrderPrimaryRelatedProfile(mode, uid, order).id}`,
      maySeeDestination(uid, order) ? mark : 'no address',
      ...getGiftingParties(mode, uid, order).map(({ role, profile }) => `${role} ${profile.id}`),
    ].join(', '),
  ).toBe(seen);
});

test.each<[string, Order, OrderMode, string, (string | undefined)[], boolean[]]>([
  ['a buyer', plain, 'buyer', 'bo', ['review', 'sent'], [false, true]],
  [
    'a buyer whose order is not completed',
    { ...plain, status: 'created' },
    'buyer',
    'bo',
    [undefined, 'sent'],
    [false, true],
  ],
  ['a seller', plain, 'seller', 'host', [undefined, 'play'], [true, true]],
  [
    'the seller of a cancelled order',
    { ...plain, status: 'canceled' },
    'seller',
    'host',
    [undefined, 'play'],
    [false, false],
  ],
  ['the giver of a gift', gift, 'buyer', 'bo', [undefined, undefined], [false, false]],
  ['the receiver of a gift', gift, 'buyer', 'cleo', ['review', 'sent'], [false, false]],
  ['a seller who gives a gift', hostsGift, 'seller', 'host', [undefined, 'play'], [false, false]],
])(
  'the review and thank-you controls are right for %s, without and with a video',
  (_, order, mode, uid, controls, rows) => {
    expect([false, true].map((has) => reviewControlOf({ mode, uid }, order, has))).toEqual(controls);
    expect([false, true].map((has) => showsThankYouRow(mode, order, has))).toEqual(rows);
  },
);

const ownShipping = { shippingMethod: 'sellerProvide', shippingLabelStatus: { disabled: true } } as const;

test.each<[Omit<Order, 'id'>, string | undefined]>([
  [{ dropshipDetails: { isDropship: true }, shippingLabelStatus: { generated: true } }, 'kvrSourced'],
  [{ shippingLabelStatus: { preGenerated: true, failed: true } }, 'printLabel'],
  [{ ...ownShipping, orderShipmentGroupStatus: { customer: true } }, 'customTracking'],
  [ownShipping, undefined],
  [{ shippingLabelStatus: { failed: true } }, 'generateLabel'],
  [{}, undefined],
])('for the order %j the seller gets the shipping action %s', (order, action) =>
  expect(shippingActionOf(order)).toBe(action),
);
