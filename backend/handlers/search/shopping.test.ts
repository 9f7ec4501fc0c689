import { guestUserHandlers } from '@backend/handlers/accounts/guestUsers';
import { ratingHandlers } from '@backend/handlers/profiles/ratings';
import { storeHandlers } from '@backend/handlers/stores/stores';
import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';

const hub = createHub();
const { documents, accounts } = hub;
const answer = createRouter({ ...guestUserHandlers, ...ratingHandlers, ...storeHandlers }, hub, {
  send: () => {},
});
const tokenOf = (uid: string) =>
  accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) }).idToken;
const call = async (method: string, path: string, { uid, body }: { uid?: string; body?: object } = {}) => {
  const headers = uid ? { authorization: `Bearer ${tokenOf(uid)}` } : undefined;
  const request = { method, headers, body: body && JSON.stringify(body) };
  const response = await answer(new Request(`http://localhost/v1/${path}`, request));
  const text = await response.text();
  return text ? JSON.parse(text) : response.status;
};

test('a visitor can create a guest account', async () => {
  const guest = { firstName: 'Anonymous', lastName: 'User', email: 'a1@guest.test' };
  expect(await call('POST', 'guest-users', { body: { ...guest, email: 'a1' } })).toMatchObject({
    error: { status: 'INVALID_ARGUMENT' },
  });
  const { token } = await call('POST', 'guest-users', { body: guest });
  const { user, claims } = accounts.signIn({ way: 'customToken', token });
  expect(claims).toMatchObject({ isGuest: true });
  expect(documents.get(`profiles/${user.uid}`)).toMatchObject({ userType: 'guest' });
  expect(documents.get(`profiles/${user.uid}`)).not.toHaveProperty('email');
});

test('a store returns its shipping modes and its default pickup address', async () => {
  documents.set('stores/ines', { name: 'Kiln & Co' });
  expect(await call('GET', 'stores/ines:shippingMode')).toEqual({ shippingMode: ['shipping'] });
  documents.update('stores/ines', { shippingMode: ['shipping', 'pickup'] });
  documents.set('stores/ines/pickupAddresses/old', { city: 'Salem' });
  documents.set('stores/ines/pickupAddresses/studio', { city: 'Portland', isDefault: true });
  expect(await call('GET', 'stores/ines:shippingMode')).toMatchObject({
    shippingMode: ['shipping', 'pickup'],
    defaultPickupAddress: { id: 'studio', city: 'Portland' },
  });
  expect(await call('GET', 'stores/nobody:shippingMode')).toMatchObject({ error: { status: 'NOT_FOUND' } });
});

test('a user can rate a product once, and a guest account cannot rate at all', async () => {
  accounts.put({ uid: 'ann' });
  accounts.put({ uid: 'guest', claims: { isGuest: true } });
  const listing = { name: 'Mug', rating: { details: { 5: 2 } } };
  documents.set('stores/ines/listings/mug', listing);
  documents.set('stores/ines/publicListings/mug', listing);
  const rate = (uid: string | undefined, score: number) =>
    call('POST', 'stores/ines/listings/mug/ratings', { uid, body: { score } });
  expect(await rate('ann', 5)).toBeNull();
  for (const [uid, score, status] of [
    ['ann', 4, 'ALREADY_EXISTS'],
    ['guest', 5, 'PERMISSION_DENIED'],
    [undefined, 5, 'UNAUTHENTICATED'],
    ['ann', 6, 'INVALID_ARGUMENT'],
  ] as const)
    expect(await rate(uid, score)).toMatchObject({ error: { status } });
  for (const place of ['listings', 'publicListings'])
    expect(documents.get(`stores/ines/${place}/mug`)).toMatchObject({ rating: { details: { 5: 3 } } });
});

test('a rating of a product created during a live show is stored in all the seller’s shows with it', async () => {
  accounts.put({ uid: 'bo' });
  const shows = { kiln: 'ines', glaze: 'ines', theirs: 'dante' };
  for (const [show, userId] of Object.entries(shows)) {
    documents.set(`liveStreams/${show}`, { primary: { userId } });
    documents.set(`liveStreams/${show}/listings/jug`, { name: 'Jug' });
  }
  const rate = (listing: string) =>
    call('POST', `stores/ines/listings/${listing}/ratings`, { uid: 'bo', body: { score: 4 } });
  expect(await rate('jug')).toBeNull();
  expect(await rate('jug')).toMatchObject({ error: { status: 'ALREADY_EXISTS' } });
  expect(await rate('nothing')).toMatchObject({ error: { status: 'NOT_FOUND' } });
  const ratings = Object.keys(shows).map((show) => documents.get(`liveStreams/${show}/listings/jug`)?.rating);
  expect(ratings).toEqual([{ details: { 4: 1 } }, { details: { 4: 1 } }, undefined]);
});
