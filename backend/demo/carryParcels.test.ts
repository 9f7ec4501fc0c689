import { createHub } from '@backend/hub/hub';
import { carryParcels, TIME_TO_ARRIVE, TIME_TO_PACK } from './carryParcels';

const ADDRESS = 'http://market.test';
const order = { status: 'created', buyerId: 'bo', sellerId: 'host', orderNumber: '1001' };
const labelled = { ...order, shippingMethod: 'kestrixProvide' };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const pass = (time: number) => jest.advanceTimersByTimeAsync(time);

const openMarket = (saved?: ReturnType<ReturnType<typeof createHub>['save']>) => {
  const hub = createHub();
  if (saved) hub.load(saved);
  const pushed: string[] = [];
  hub.pushes.deliver = (uid, { data }) => void pushed.push(`${uid} ${data?.type} ${data?.orderId}`);
  carryParcels(hub, ADDRESS);
  return { hub, documents: hub.documents, pushed };
};

test('a parcel gets a label and is delivered with all its orders, even if the backend restarts in between', async () => {
  const { hub, documents, pushed } = openMarket();
  documents.set('orders/mug', labelled);
  documents.set('orders/vase', { ...labelled, masterOrderId: 'mug', createdAt: 1 });
  await pass(TIME_TO_PACK);
  expect(documents.get('orders/vase')).toMatchObject({
    status: 'created',
    shipment: { labelUrl: expect.stringContaining(`${ADDRESS}/papers/`) },
  });
  expect(documents.list('orders/mug/trackingRecords')).toHaveLength(1);
  expect(pushed).toEqual(['bo orderStatusChange mug']);

  const reopened = openMarket(hub.save());
  await pass(10 * TIME_TO_ARRIVE);
  expect(reopened.documents.list('orders').map(({ data }) => data.status)).toEqual([
    'completed',
    'completed',
  ]);
  expect(reopened.pushed).toEqual(['bo orderReviewRemind mug']);
});

const giftTo = (status: string) => ({ gifting: { recipientId: 'cleo', status } });
const tracking = { sellerTrackingInfo: { trackingInfo: '1Z9' } };
test.each([
  [
    'an order that the seller ships is only delivered once it has a tracking number',
    { shippingMethod: 'sellerProvide' },
    tracking,
    'bo',
  ],
  ['a gift is only delivered once it is accepted', giftTo('PENDING'), giftTo('ACCEPTED'), 'cleo'],
])('%s', async (_, waiting, change, receiver) => {
  const { documents, pushed } = openMarket();
  documents.set('orders/mug', { ...labelled, ...waiting });
  await pass(10 * TIME_TO_PACK);
  expect(pushed).toEqual([]);
  documents.update('orders/mug', change);
  await pass(TIME_TO_PACK + TIME_TO_ARRIVE);
  expect(documents.get('orders/mug')?.status).toBe('completed');
  expect(pushed).toEqual([`${receiver} orderStatusChange mug`, `${receiver} orderReviewRemind mug`]);
});

test('pickup orders and orders cancelled in transit are not marked as completed', async () => {
  const { documents } = openMarket();
  documents.set('orders/mug', labelled);
  documents.set('orders/vase', { ...order, shippingMethod: 'pickup' });
  await pass(TIME_TO_PACK);
  documents.update('orders/mug', { status: 'canceled' });
  await pass(10 * TIME_TO_PACK);
  expect(['mug', 'vase'].map((id) => documents.get(`orders/${id}`)?.status)).toEqual(['canceled', 'created']);
});
