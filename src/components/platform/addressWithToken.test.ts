import { addressWithToken } from './addressWithToken';

jest.mock('@/services/environment', () => ({ config: { sellerDashboardUrl: 'https://sell.test' } }));

it.each([
  ['https://sell.test/sso?to=orders', 'https://sell.test/sso?to=orders#TOKEN'],
  ['https://sell.test/sso#TOKEN', 'https://sell.test/sso#TOKEN'],
  ['https://sell.test/orders', 'https://sell.test/orders'],
  ['https://evil.test/?next=https://sell.test/sso', 'https://evil.test/?next=https://sell.test/sso'],
])('the token goes to the sign-in page alone: %s', (address, expected) => {
  expect(addressWithToken(address, 'TOKEN')).toBe(expected);
  expect(addressWithToken(address, undefined)).toBe(address);
});
