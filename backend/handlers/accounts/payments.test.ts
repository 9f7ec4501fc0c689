import { createHub } from '@backend/hub/hub';
import { createRouter } from '@backend/rest/router';
import { tokenOfTestCard } from '@/wire/testCards';
import { billingAddressHandlers } from './billingAddresses';
import { paymentHandlers } from './payments';

const openMarket = () => {
  const hub = createHub();
  const { documents, accounts } = hub;
  for (const uid of ['ada', 'bo']) accounts.put({ uid });
  const idTokenOf = (uid: string) =>
    accounts.signIn({ way: 'customToken', token: accounts.customToken(uid) }).idToken;
  const answer = createRouter({ ...paymentHandlers, ...billingAddressHandlers }, hub, { send: () => {} });
  const call = async (method: string, path: string, body?: object, uid = 'ada') => {
    const headers = { authorization: `Bearer ${idTokenOf(uid)}` };
    const request = { method, headers, body: body && JSON.stringify(body) };
    const text = await (await answer(new Request(`http://localhost${path}`, request))).text();
    return text ? JSON.parse(text) : null;
  };
  const cards = () => documents.list('payments/ada/creditCards').map(({ id, data }) => ({ id, ...data }));
  return { documents, call, cards };
};
const home = {
  firstName: 'Ada',
  lastName: 'Lovelace',
  line1: '1 Elm St',
  city: 'Austin',
  state: 'TX',
  postalCode: '78701',
  country: 'US',
};
const entry = (number: string, billingAddress: object = home) => ({
  name: 'Ada Lovelace',
  billingAddress,
  stripeToken: tokenOfTestCard(number).id,
});
const visa = entry('4242 4242 4242 4242');
const methods = '/v2/users/ada/payment-methods';
const one = (id: string) => `/v1/users/ada/payment-methods/${id}`;
const bills = '/v1/private-profiles/ada/billing-addresses';

test('a card can be saved, entered again under the same id, and deleted', async () => {
  const { documents, call, cards } = openMarket();
  const { id } = await call('POST', methods, visa);
  expect(cards()).toMatchObject([
    { id, type: 'Visa', last4digits: '4242', stripePaymentMethodId: expect.any(String) },
  ]);
  expect(JSON.stringify(cards())).not.toContain('42424242');

  documents.update(`payments/ada/creditCards/${id}`, { stripePaymentMethodId: null });
  const other = await call('POST', `${one(id)}:updateProvider`, entry('5555555555554444'));
  expect(other.error.status).toBe('INVALID_ARGUMENT');
  await call('POST', `${one(id)}:updateProvider`, visa);
  expect(cards()).toMatchObject([{ id, stripePaymentMethodId: expect.any(String) }]);

  await call('DELETE', one(id));
  expect(cards()).toEqual([]);
  expect((await call('DELETE', one(id))).error.status).toBe('NOT_FOUND');
});

test('if a card is refused, neither the card nor its billing address is saved', async () => {
  const { call, cards } = openMarket();
  const refusals = [
    entry('4000000000000002'),
    entry('4242424242424242', { ...home, city: ' ' }),
    { ...visa, stripeToken: 'tok_unknown' },
    { ...visa, name: '' },
  ];
  const answers = await Promise.all(refusals.map((body) => call('POST', methods, body)));
  expect(answers.map(({ error }) => error.message)).toEqual([
    'Your card was declined.',
    'The billing address is not complete.',
    'This card could not be read. Please enter it again.',
    'The name on the card is missing.',
  ]);
  expect([cards(), await call('GET', bills)]).toEqual([[], []]);
});

test('each billing address is listed once, and the last one used is the default', async () => {
  const { call } = openMarket();
  let now = Date.now();
  const clock = jest.spyOn(Date, 'now').mockImplementation(() => ++now);
  const work = { ...home, line1: '2 Oak St' };
  for (const address of [home, work, home]) await call('POST', methods, entry('4242424242424242', address));
  expect(await call('GET', bills)).toMatchObject([
    { line1: '1 Elm St', isDefault: true },
    { line1: '2 Oak St', isDefault: false },
  ]);
  clock.mockRestore();
});

test('only the owner can access their cards and billing addresses', async () => {
  const { call } = openMarket();
  const { id } = await call('POST', methods, visa);
  const attempts = [
    call('POST', methods, visa, 'bo'),
    call('POST', `${one(id)}:updateProvider`, visa, 'bo'),
    call('DELETE', one(id), undefined, 'bo'),
    call('GET', bills, undefined, 'bo'),
  ];
  for (const { error } of await Promise.all(attempts)) expect(error.status).toBe('PERMISSION_DENIED');
});
