import { requireWebAddress } from './requireWebAddress';

test.each(['javascript:alert(1)', 'file:///etc/passwd', 'data:text/html,<script>', 'shop', ''])(
  'refuses to open %j',
  (url) => expect(() => requireWebAddress(url)).toThrow('does not lead to a web page'),
);

test('returns the URL of a web page unchanged', () =>
  expect(requireWebAddress('https://shop.example/a?b=c')).toBe('https://shop.example/a?b=c'));
