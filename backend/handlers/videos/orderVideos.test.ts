/*
 * Tests review and thank-you videos through the real router and handlers, on a market held by a
 * fresh hub for each test. openMarket sets up four users and three orders from the seller "host"
 * to the buyer "bo": a completed one, a completed gift for "cleo" and an open one. The user "eve"
 * has no part in them. Requests go through ask, which signs the user in each time, while deletion
 * is tested by calling its function directly.
 */
import { messageFunctions } from '@backend/functions/messages';
import { allHandlers } from '@backend/handlers/allHandlers';
import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';
import { Timestamp } from '@/wire/values';

const videoURL = 'http://localhost/files/film.mp4';

const openMarket = () => {
  const hub = createHub();
  const { documents, accounts } = hub;
  for (const uid of ['host', 'bo', 'cleo', 'eve']) {
    accounts.put({ uid });
    documents.set(`profiles/${uid}`, { username: uid });
  }
  const listingSnapshot = { name: 'Mug', defaultImage: 'mug.webp' };
  const order = { buyerId: 'bo', sellerId: 'host', status: 'completed', listingId: 'mug', listingSnapshot };
  documents.set('orders/done', { ...order, createdAt: Timestamp.fromMillis(1) });
  documents.set('orders/gift', {
    ...order,
    gifting: { recipientId: 'cleo' },
    createdAt: Timestamp.fromMillis(2),
  });
  documents.set('orders/open', { ...order, status: 'created', createdAt: Timestamp.fromMillis(3) });
  const answer = createRouter(allHandlers, hub, { send: () => {} });
  const ask = async (uid: string, method: string, path: string, body?: object) => {
    const { idToken } = accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) });
    const headers = { authorization: `Bearer ${idToken}` };
    const request = new Request(`http://localhost/v1/${path}`, {
      method,
      headers,
      body: JSON.stringify(body),
    });
    // Some answers have no body, which JSON.parse would reject, so they are read as an empty
    // object.
    return JSON.parse((await (await answer(request)).text()) || '{}');
  };
  // Names "eve" as the receiver each time, although she has no part in the orders. The messages
  // must still go to the person derived from the order. Fields in "more" come last and replace the
  // defaults.
  const send = (uid: string, orderId: string, purpose: string, more?: object) =>
    ask(uid, 'POST', 'messages', { orderId, purpose, videoURL, userIdTo: 'eve', emoji: 'smile', ...more });
  return { hub, documents, ask, send };
};

// The last column is a user if the video is accepted, and an error status if not. A review needs a
// completed order and comes from whoever received it, so "bo" can't review the gift that he bought
// for "cleo". A thank-you is possible while the order is still open.
test.each([
  ['bo', 'done', 'review', 'host'],
  ['cleo', 'gift', 'review', 'host'],
  ['host', 'open', 'thankYou', 'bo'],
  ['cleo', 'gift', 'thankYou', 'bo'],
  ['bo', 'open', 'review', 'PERMISSION_DENIED'],
  ['bo', 'gift', 'review', 'PERMISSION_DENIED'],
  ['host', 'done', 'review', 'PERMISSION_DENIED'],
  ['bo', 'done', 'thankYou', 'PERMISSION_DENIED'],
  ['eve', 'done', 'review', 'NOT_FOUND'],
])(
  'if %s sends a video for the order "%s" as a %s, its receiver or error is %s',
  async (uid, orderId, purpose, outcome) => {
    const { documents, send } = openMarket();
    const { id, error } = await send(uid, orderId, purpose);
    expect(error?.status ?? documents.get(`messages/${id}`)?.userIdTo).toBe(outcome);
  },
);

test('an order can have one review at a time, listed in its store, which only its author can change', async () => {
  const { documents, ask, send } = openMarket();
  const unreviewed = async (uid: string) =>
    (await ask(uid, 'GET', 'messages:latestUnreviewedOrders')).orders.map(({ id }: { id: string }) => id);
  // The open order is in neither list, and the gift is listed for its recipient instead of its
  // buyer.
  expect([await unreviewed('bo'), await unreviewed('cleo')]).toEqual([['done'], ['gift']]);
  // A blob URL exists only in the browser that made it, so it doesn't count as uploaded. The
  // refusal must leave no message behind, or the next review would be a duplicate.
  expect((await send('bo', 'done', 'review', { videoURL: 'blob:mine' })).error.status).toBe(
    'INVALID_ARGUMENT',
  );
  const { id } = await send('bo', 'done', 'review');
  expect((await send('bo', 'done', 'review')).error.status).toBe('ALREADY_EXISTS');
  expect(await unreviewed('bo')).toEqual([]);
  expect(
    (await ask('host', 'GET', 'stores/host/messages:search?pageNo=1&pageSize=5&purpose=review&filterBy=all'))
      .data.rows,
  ).toMatchObject([
    { id, thumbnailURL: 'mug.webp', userProfileFrom: { username: 'bo' }, order: { listingId: 'mug' } },
  ]);

  // Sends a new videoURL but leaves it out of the mask, so the patch must change the emoji and
  // keep the old video.
  const change = { updateMask: ['emoji'], emoji: 'sweat', videoURL: 'http://localhost/other.mp4' };
  expect((await ask('host', 'PATCH', `users/host/messages/${id}`, change)).error.status).toBe(
    'PERMISSION_DENIED',
  );
  await ask('bo', 'PATCH', `users/bo/messages/${id}`, change);
  expect(documents.get(`messages/${id}`)).toMatchObject({ emoji: 'sweat', videoURL });

  // Only available messages count as reviews, so withdrawing this one puts the order back on the
  // list and makes room for a new review.
  await ask('bo', 'POST', `users/bo/messages/${id}:set-unavailable`);
  expect(await unreviewed('bo')).toEqual(['done']);
  expect((await send('bo', 'done', 'review')).error).toBeUndefined();
});

test('only its sender can delete a thank-you video', async () => {
  const { hub, documents, send } = openMarket();
  const { id } = await send('host', 'done', 'thankYou');
  // Returns a function instead of calling at once, so that expect can run it and catch the error.
  // The first attempt is by the receiver, who can see the video but must not delete it.
  const remove = (uid: string) => () =>
    messageFunctions['message-deleteMessage']?.({ target: id }, { uid, claims: {} }, hub);
  expect(remove('bo')).toThrow('not your video');
  remove('host')();
  expect(documents.list('messages')).toEqual([]);
});
