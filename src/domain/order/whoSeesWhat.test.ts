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
  ['a buyer who picks up', { ...plain, shippingMethod: 'pickup' }, 'buyer', 'bo', 'about host, place'],
  ['a seller', plain, 'seller', 'host', 'about bo, picture'],
  ['a giver', gift, 'buyer', 'bo', 'about host, no address, receiver cleo, seller host'],
  ['a receiver', gift, 'buyer', 'cleo', 'about host, place, sender bo, seller host'],
  ['the seller of a gift', gift, 'seller', 'host', 'about bo, place'],
  ['a seller who gives', hostsGift, 'seller', 'host', 'about cleo, picture, receiver cleo'],
  [
    'a seller who gives, among their purchases',
    hostsGift,
    'buyer',
    'host',
    'about cleo, picture, receiver cleo',
  ],
  ['whoever the seller gives to', hostsGift, 'buyer', 'cleo', 'about host, picture, sender host'],
])('the top of the page for %s', (_, order, mode, uid, seen) => {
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
    'a buyer who still waits',
    { ...plain, status: 'created' },
    'buyer',
    'bo',
    [undefined, 'sent'],
    [false, true],
  ],
  ['a seller', plain, 'seller', 'host', [undefined, 'play'], [true, true]],
  [
    'a seller who cancelled',
    { ...plain, status: 'canceled' },
    'seller',
    'host',
    [undefined, 'play'],
    [false, false],
  ],
  ['a giver', gift, 'buyer', 'bo', [undefined, undefined], [false, false]],
  ['a receiver', gift, 'buyer', 'cleo', ['review', 'sent'], [false, false]],
  ['a seller who gives', hostsGift, 'seller', 'host', [undefined, 'play'], [false, false]],
])('review and thank-you for %s, without a video and with one', (_, order, mode, uid, controls, rows) => {
  expect([false, true].map((has) => reviewControlOf({ mode, uid }, order, has))).toEqual(controls);
  expect([false, true].map((has) => showsThankYouRow(mode, order, has))).toEqual(rows);
});

const ownShipping = { shippingMethod: 'sellerProvide', shippingLabelStatus: { disabled: true } } as const;

test.each<[Omit<Order, 'id'>, string | undefined]>([
  [{ dropshipDetails: { isDropship: true }, shippingLabelStatus: { generated: true } }, 'kvrSourced'],
  [{ shippingLabelStatus: { preGenerated: true, failed: true } }, 'printLabel'],
  [{ ...ownShipping, orderShipmentGroupStatus: { customer: true } }, 'customTracking'],
  [ownShipping, undefined],
  [{ shippingLabelStatus: { failed: true } }, 'generateLabel'],
  [{}, undefined],
])('the seller of %j gets %s', (order, action) => expect(shippingActionOf(order)).toBe(action));
