import { loadStripeCardFields } from './loadStripeCardFields';

test('a second attempt to load the card fields succeeds while the first one still hangs', async () => {
  const urls = () => [...document.scripts].map(({ src }) => src);
  const attempts = [loadStripeCardFields('pk_market'), loadStripeCardFields('pk_market')];
  expect(new Set(urls()).size).toBe(2);
  const create = jest.fn();
  Object.assign(window, { Stripe: () => ({ elements: () => ({ create }) }) });
  document.scripts[1]?.dispatchEvent(new Event('load'));
  await Promise.all(attempts);
  expect(create).toHaveBeenCalledTimes(2);
});
