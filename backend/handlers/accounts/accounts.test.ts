import { referralFunctions } from '@backend/functions/referrals';
import { ticketOrderHandlers } from '@backend/handlers/orders/ordersTickets';
import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';
import { Timestamp } from '@/wire/values';
import { accountHandlers } from './accounts';
import { usernameHandlers } from './usernames';

const openMarket = () => {
  const hub = createHub();
  const { documents, accounts } = hub;
  documents.set('profiles/ines', { firstName: 'Ines', username: 'ines_varga' });
  // An old code: newer ones are stored in capitals.
  documents.set('stores/ines', { sellerPasscode: 'Mossan', profile: { username: 'ines_varga' } });
  for (const uid of ['ada', 'bo', 'ines']) accounts.put({ uid, phoneNumber: `+1415555267${uid.length}` });
  const idTokenOf = (uid: string) =>
    accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) }).idToken;
  const answer = createRouter({ ...accountHandlers, ...usernameHandlers, ...ticketOrderHandlers }, hub, {
    send: () => {},
  });
  const call = async (method: string, path: string, uid: string, body: object) => {
    const headers = { authorization: `Bearer ${idTokenOf(uid)}` };
    const request = { method, headers, body: JSON.stringify(body) };
    const response = await answer(new Request(`http://localhost/v2/users/${path}`, request));
    const text = await response.text();
    return text ? JSON.parse(text) : response.status;
  };
  const redeem = (uid: string | null, passcode: string) =>
    referralFunctions['referral-create']?.({ passcode }, uid ? (accounts.get(uid) ?? null) : null, hub);
  return { documents, accounts, call, redeem };
};
const ada = { username: 'ada_l', firstName: 'Ada ', lastName: 'Lovelace', email: 'ada@example.com' };

test('creating a user creates all profile documents, and an update changes only the fields in its mask', async () => {
  const { documents, accounts, call } = openMarket();
  expect(await call('POST', 'ada', 'bo', ada)).toMatchObject({ error: { status: 'PERMISSION_DENIED' } });
  expect(documents.has('profiles/ada')).toBe(false);

  await call('POST', 'ada', 'ada', ada);
  expect(documents.get('profiles/ada')).toEqual({
    firstName: 'Ada',
    lastName: 'Lovelace',
    username: 'ada_l',
    userType: 'normal',
    createdAt: expect.anything(),
  });
  expect(documents.get('privateProfiles/ada')).toMatchObject({ email: ada.email, lastName: 'Lovelace' });
  expect(documents.has('readonlyProfiles/ada') && documents.has('userStats/ada')).toBe(true);
  expect(accounts.get('ada')?.claims.roles).toEqual(['user']);
  expect(await call('POST', 'ada', 'ada', ada)).toMatchObject({ error: { status: 'ALREADY_EXISTS' } });

  await call('PATCH', 'ada', 'ada', {
    updateMask: ['avatar', 'email'],
    avatar: 'a.png#hash',
    email: 'a@b.co',
  });
  expect(documents.get('profiles/ada')).toMatchObject({ avatar: 'a.png#hash', username: 'ada_l' });
  expect(documents.get('profiles/ada')).not.toHaveProperty('email');
  expect(documents.get('privateProfiles/ada')).toMatchObject({ email: 'a@b.co' });
  await call('PATCH', 'ines', 'ines', { updateMask: ['username'], username: 'ines' });
  expect(documents.get('stores/ines')).toMatchObject({ profile: { id: 'ines', username: 'ines' } });
});

test('creating a profile keeps the data that the user already has, such as addresses and event access', async () => {
  const { documents, call } = openMarket();
  const gathered = { extraAddresses: [{ line1: '2 Elm St' }], watchPasscodeCount: 1 };
  documents.set('privateProfiles/ada', gathered);
  documents.set('userStats/ada', { followingCount: 3 });
  documents.set('payments/ada/creditCards/visa', { stripePaymentMethodId: 'pm_1' });
  documents.set('showEvents/fair/tickets/seat', { price: 5, active: true, userGroupId: 'fair-guests' });
  const payment = { paymentType: 'credit', stripePaymentMethodId: 'pm_1' };
  await call('POST', '../show-events/fair/tickets/seat/orders', 'ada', payment);
  await call('POST', 'ada', 'ada', ada);
  expect(documents.get('privateProfiles/ada')).toMatchObject({ ...gathered, email: ada.email });
  expect(documents.get('userStats/ada')).toMatchObject({ followingCount: 3, followerCount: 0 });
  expect(documents.get('readonlyProfiles/ada')).toEqual({
    userGroupIds: ['GENERAL_USER_GROUP_ID', 'fair-guests'],
  });
});

test('usernames are unique, ignoring upper and lower case', async () => {
  const { documents, call } = openMarket();
  const isFree = async (username: string, uid = 'ada') =>
    (await call('POST', `${uid}:validateUsername`, uid, { username })).valid;
  expect(await isFree('ada_l')).toBe(true);
  expect(await isFree('Ines_Varga')).toBe(false);
  expect(await isFree('ines_varga', 'ines')).toBe(true);
  expect(await isFree('a!')).toBe(false);

  const taken = await call('POST', 'ada', 'ada', { ...ada, username: 'INES_varga' });
  expect(taken.error.status).toBe('ALREADY_EXISTS');
  const wrong = await call('POST', 'ada', 'ada', { ...ada, email: 'nowhere' });
  expect(wrong.error.message).toBe('Invalid email format');
  expect(documents.has('profiles/ada')).toBe(false);
});

test('a user can redeem an invite code once, within 7 days of signing up', () => {
  const { documents, redeem } = openMarket();
  const daysAgo = (days: number) => Timestamp.fromMillis(Date.now() - days * 24 * 60 * 60_000);
  documents.set('profiles/ada', { createdAt: daysAgo(6) });
  documents.set('profiles/bo', { createdAt: daysAgo(8) });
  expect(() => redeem(null, 'MOSSAN')).toThrow('sign in');
  for (const code of ['NOSUCH', '', ' ']) expect(() => redeem('ada', code)).toThrow('invalid passcode');
  expect(() => redeem('ines', 'MOSSAN')).toThrow('your own');
  expect(() => redeem('bo', 'MOSSAN')).toThrow('first 7 days');

  redeem('ada', 'MOSSAN ');
  expect(documents.get('userStats/ada')).toMatchObject({
    referrerUserId: 'ines',
    referrerUserProfile: { firstName: 'Ines' },
  });
  expect(documents.get('userStats/ines')).toEqual({ referralCount: 1 });
  expect(documents.get('userStats/ines/userReferrals/ada')).toMatchObject({ type: 'PASSCODE' });
  expect(() => redeem('ada', 'MOSSAN')).toThrow('already');
});
