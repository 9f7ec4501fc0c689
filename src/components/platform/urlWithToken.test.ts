import { config } from '@/services/environment';
import { urlWithToken } from './urlWithToken';

jest.mock('@/services/environment', () => ({ config: { sellerDashboardUrl: 'https://sell.test' } }));

it.each([
  ['https://sell.test/sso?to=orders', 'https://sell.test/sso?to=orders#TOKEN'],
  ['https://sell.test/sso#TOKEN', 'https://sell.test/sso#TOKEN'],
  ['https://sell.test/orders', 'https://sell.test/orders'],
  ['https://evil.test/?next=https://sell.test/sso', 'https://evil.test/?next=https://sell.test/sso'],
])('the token is added only to the URL of the sign-in page: %s', (url, expected) => {
  expect(urlWithToken(url, 'TOKEN')).toBe(expected);
  expect(urlWithToken(url, undefined)).toBe(url);
});

test('a host whose name only starts like that of the sign-in page gets no token', () => {
  Object.assign(config, { singleSignOnUrl: 'https://sso.test' });
  expect(urlWithToken('https://sso.test/a', 'TOKEN')).toBe('https://sso.test/a#TOKEN');
  expect(urlWithToken('https://sso.test.evil.test/a', 'TOKEN')).toBe('https://sso.test.evil.test/a');
});
