import { createHub } from '@backend/hub/hub';
import { Timestamp } from '@/wire/values';
import { celebratePurchase } from './celebratePurchase';

test('a purchase in a show is recorded there, and a gift also with its giver and receiver', () => {
  const { documents } = createHub();
  const order = {
    buyer: { id: 'ann' },
    seller: { id: 'host' },
    createdAt: Timestamp.now(),
    isFirstPurchaseFromSeller: true,
    listingSnapshot: { name: 'Mug', defaultImage: 'mug.png', quantity: 3 },
  };
  const recipient = { id: 'bo' };
  celebratePurchase(documents, 'kiln', order);
  celebratePurchase(documents, 'kiln', {
    ...order,
    gifting: { recipientId: 'bo', recipient, status: 'PENDING' },
  });
  const stored = (name: string) => documents.list(`liveStreams/kiln/${name}`).map(({ data }) => data);
  expect(stored('purchases')).toHaveLength(2);
  expect(stored('purchases')[0]).toMatchObject({
    isFirstPurchaseFromSeller: true,
    buyer: { id: 'ann' },
    listing: { name: 'Mug', defaultImage: 'mug.png' },
  });
  expect(stored('gifts')).toEqual([{ createdAt: order.createdAt, fromUser: order.buyer, toUser: recipient }]);
});
