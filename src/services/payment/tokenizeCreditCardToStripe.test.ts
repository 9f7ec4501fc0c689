import { tokenizeCreditCardToStripe } from './tokenizeCreditCardToStripe';

const vendor = jest.spyOn(globalThis, 'fetch');
const saveCard = () =>
  tokenizeCreditCardToStripe('pk_market', {
    card: '4242 4242 4242 4242',
    exp: '04/31',
    cvv: '123',
    billingAddress: {
      firstName: 'Ann',
      lastName: 'Lee',
      line1: '1 Oak & Elm St',
      city: 'Austin',
      state: 'TX',
      postalCode: '78701',
      country: 'US',
    },
  });

test('a phone without the native bridge requests the card token from the card vendor directly', async () => {
  vendor.mockResolvedValue(Response.json({ id: 'tok_1' }));
  expect(await saveCard()).toBe('tok_1');

  expect(vendor).toHaveBeenCalledTimes(1);
  const request = new Request(...(vendor.mock.lastCall as [string, RequestInit]));
  expect([request.method, request.url, request.headers.get('authorization')]).toEqual([
    'POST',
    'https://api.stripe.com/v1/tokens',
    'Bearer pk_market',
  ]);
  expect(Object.fromEntries(new URLSearchParams(await request.text()))).toEqual({
    'card[number]': '4242424242424242',
    'card[exp_month]': '04',
    'card[exp_year]': '31',
    'card[cvc]': '123',
    'card[name]': 'Ann Lee',
    'card[address_line1]': '1 Oak & Elm St',
    'card[address_city]': 'Austin',
    'card[address_state]': 'TX',
    'card[address_zip]': '78701',
    'card[address_country]': 'US',
  });
});

test.each([
  ['Your card number is incorrect.', 402, '{"error":{"message":"Your card number is incorrect."}}'],
  ['The card could not be checked. Please try again.', 502, '<h1>Bad gateway</h1>'],
  ['The card could not be checked. Please try again.', 200, '<h1>Welcome to the hotel network</h1>'],
])('the buyer reads "%s" if the card vendor responds with status %d', async (message, status, body) => {
  vendor.mockResolvedValue(new Response(body, { status }));
  await expect(saveCard()).rejects.toThrow(new Error(message));
});
