import { createHub } from '@backend/hub/hub';
import type { QuerySpec } from '@/wire/documents';
import { fromText, type ServerMessage, toText } from '@/wire/protocol';

/** Listens to a query as Mia, without the app's own client, which would hide repeated results. */
const listen = (query: QuerySpec) => {
  const { connect, accounts, documents } = createHub();
  const heard: (string[] | 'refused')[] = [];
  const session = connect((text) => {
    const message = fromText(text) as ServerMessage;
    if (!('event' in message)) return;
    if (message.event === 'documents') heard.push(message.documents.map(({ id }) => id));
    if (message.event === 'refused') heard.push('refused');
  });
  const token = accounts.customToken('mia');
  session.receive(toText({ request: 1, operation: 'signIn', question: { way: 'customToken', token } }));
  session.receive(toText({ request: 2, operation: 'listenToQuery', question: { listener: 1, query } }));
  expect(heard.splice(0)).toEqual([[]]);
  /** Writes or deletes a document, and returns what the listener has received because of it. */
  return (id: string, data?: Record<string, unknown>) => {
    const path = `${query.collection}/${id}`;
    if (data) documents.set(path, data);
    else documents.delete(path);
    return heard.splice(0);
  };
};

test('a query listener is notified only when a document enters, changes in or leaves the result', () => {
  const write = listen({
    collection: 'privateProfiles/mia/notes',
    where: [['isOpen', '==', true]],
    order: [['rank', 'asc']],
    limit: 2,
  });
  expect(write('done', { isOpen: false, rank: 0 })).toEqual([]);
  expect(write('b', { isOpen: true, rank: 2 })).toEqual([['b']]);
  expect(write('c', { isOpen: true, rank: 3 })).toEqual([['b', 'c']]);
  expect(write('a', { isOpen: true, rank: 1 })).toEqual([['a', 'b']]);
  expect(write('a', { isOpen: true, rank: 1, text: 'new' })).toEqual([['a', 'b']]);
  expect(write('a', { isOpen: false, rank: 1 })).toEqual([['b', 'c']]);
  expect(write('b')).toEqual([['c']]);
  expect(write('a')).toEqual([]);
});

test('a query listener is not notified of documents that match only by a concealed field', () => {
  const write = listen({
    collection: 'orders',
    where: [
      ['buyerId', '==', 'mia'],
      ['shippingAddress.city', '==', 'Austin'],
    ],
    order: [],
  });
  const order = { buyerId: 'mia', sellerId: 'shop', shippingAddress: { city: 'Austin' } };
  expect(write('gift', { ...order, gifting: { recipientId: 'noah' } })).toEqual([]);
  expect(write('own', order)).toEqual([['own']]);
});

test('a query that fails on a new document ends its listener', () => {
  jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  const write = listen({ collection: 'privateProfiles/mia/notes', where: [['rank', 'in', 1]], order: [] });
  expect(write('a', { rank: 1 })).toEqual(['refused']);
  expect(write('b', { rank: 1 })).toEqual([]);
});
