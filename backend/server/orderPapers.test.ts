import { createHub } from '@backend/hub/hub';
import { createOrderPapers } from './orderPapers';

test("a parcel's label and packing slip show the number of its first order", async () => {
  const { documents } = createHub();
  const order = { sellerId: 'host', shipment: { key: 'k1' }, quantity: 1 };
  documents.set('orders/b', { ...order, orderNumber: '1044' });
  documents.set('orders/a', { ...order, orderNumber: '1045', masterOrderId: 'b', createdAt: 1 });
  const read = async (paper: string) => createOrderPapers(documents)(`/papers/k1/${paper}.pdf`).text();
  expect(await read('label')).toContain('(Order 1044)');
  expect(await read('slip')).toContain('(Packing slip for order 1044)');
});
