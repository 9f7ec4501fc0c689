import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';
import { Timestamp } from '@/wire/values';
import { orderSearchHandlers } from './orderSearch';

const hub = createHub();
const { documents, accounts } = hub;
const answer = createRouter(orderSearchHandlers, hub, { send: () => {} });
const ask = async (uid: string, path: string, method = 'GET') => {
  accounts.put({ uid });
  const { idToken } = accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) });
  const headers = { authorization: `Bearer ${idToken}` };
  const response = await answer(new Request(`http://localhost/v1/${path}`, { method, headers }));
  return response.status === 204 ? undefined : response.json();
};
const DAY = 86_400_000;
const start = Date.parse('2026-03-01T00:00:00Z');
for (const [day, buyerId] of ['ann', 'bo', 'ann'].entries())
  documents.set(`orders/o${day}`, {
    buyerId,
    sellerId: 'moss',
    createdAt: Timestamp.fromMillis(start + day * DAY),
  });

test('a buyer can list their orders, and a seller can count new orders and reset the count', async () => {
  const bought = await ask('ann', 'users/ann/orders:search?pageNo=1&pageSize=10&order=desc&sortBy=createdAt');
  expect(bought.data.rows.map(({ id }: { id: string }) => id)).toEqual(['o2', 'o0']);

  const newOrders = 'stores/moss/orders:search?pageNo=1&pageSize=0&createdAfter=2026-03-01T12:00:00.000Z';
  expect(await ask('moss', newOrders)).toEqual({ data: { rows: [] }, total: 2 });
  documents.set('privateProfiles/moss', { email: 'ines@example.com' });
  await ask('moss', 'private-profiles/moss:clearNewOrderMessages', 'POST');
  expect(documents.get('privateProfiles/moss')).toEqual({
    email: 'ines@example.com',
    startDateToCountNewOrders: expect.any(Timestamp),
  });
});

test.each([
  ['users/ann/orders:search?pageNo=1&pageSize=10', 'GET'],
  ['stores/moss/orders:search?pageNo=1&pageSize=10', 'GET'],
  ['private-profiles/moss:clearNewOrderMessages', 'POST'],
])('another user cannot request %s', async (path, method) => {
  expect(await ask('eve', path, method)).toMatchObject({ error: { status: 'PERMISSION_DENIED' } });
});

test('an order search returns a gift’s address to the seller, but not to the giver', async () => {
  documents.set('orders/gift', {
    buyerId: 'gus',
    sellerId: 'fern',
    gifting: { recipientId: 'cleo' },
    shippingAddress: { line1: '1 Elm St' },
    createdAt: Timestamp.fromMillis(start),
  });
  const given = await ask('gus', 'users/gus/orders:search?pageNo=1&pageSize=10');
  expect(given.total).toBe(1);
  expect(JSON.stringify(given)).not.toContain('Elm St');
  expect(JSON.stringify(await ask('fern', 'stores/fern/orders:search?pageNo=1&pageSize=10'))).toContain(
    'Elm St',
  );
});
