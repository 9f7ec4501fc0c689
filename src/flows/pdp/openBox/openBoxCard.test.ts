import type { OpenBoxInfo } from '@/flows/purchase/fees/getOpenBoxInfo';
import { openBoxCard } from './openBoxCard';

const now = Date.UTC(2031, 4, 6);
beforeAll(() => jest.useFakeTimers({ now }));
afterAll(() => jest.useRealTimers());
const closeTime = new Date(now + 2.9 * 3_600_000);
const first: OpenBoxInfo = { status: 'available', type: 'kvr', shippingFee: 5 };
const partner: OpenBoxInfo = {
  status: 'available',
  type: 'dropship',
  shippingFee: 5,
  freeShippingThreshold: 50,
  closeTime,
};

test('the card shows the shipping fee, the threshold for free shipping and the time left', () => {
  expect(openBoxCard({ openBoxInfo: first })).toMatchObject({
    title: 'This Product Qualifies for Kvr Shipping',
    content: expect.stringContaining('a one-time **$5.00** shipping charge'),
    opens: { type: 'shippingFee', shippingType: 0, kvrFlatRateShippingFee: 5 },
  });
  expect(openBoxCard({ openBoxInfo: partner })?.content).toBe(
    'Get free shipping by purchasing at least **$50.00** from this brand partner within **2 hours**.',
  );
  const joined: OpenBoxInfo = { status: 'opened', type: 'kvr', masterOrderId: '7' };
  expect(openBoxCard({ openBoxInfo: joined })).toMatchObject({
    content: 'You have already paid for shipping . Add items to your box at no additional charge.',
    opens: { type: 'order', orderId: '7' },
  });
});

test('the card uses the configured texts, and keeps special characters in them', () => {
  const texts = { free_shipping_available: { kvr: { value: "$& {{shipping_fee}} $' {{shipping_fee}}" } } };
  expect(openBoxCard({ openBoxInfo: first, texts })?.content).toBe("$& $5.00 $' {{shipping_fee}}");
  const noTitle = { explicit_free_shipping: { title: '', value: 'On us' } };
  expect(openBoxCard({ openBoxInfo: first, explicitFreeShipping: true, texts: noTitle })).toEqual({
    title: '',
    content: 'On us',
    format: 'text',
  });
});

test('the card is empty or missing if there is nothing to show', () => {
  expect(openBoxCard({ openBoxInfo: undefined })).toBeUndefined();
  expect(openBoxCard({ openBoxInfo: undefined, shippingToUsOnly: true })).toEqual({ format: 'text' });
  expect(
    openBoxCard({ openBoxInfo: first, explicitFreeShipping: true, displayForStoreFav: true }),
  ).toBeUndefined();
});
