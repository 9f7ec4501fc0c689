import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { firstValueFrom, type Observable, Subject } from 'rxjs';
import { APIErrorWrapper } from '@/api/errors';
import type { CouponItem } from '@/api/models/money';
import type { CouponApi } from '@/api/resources/CouponApi';
import { couponOfferContent, couponSummary } from '@/domain/coupon/couponTexts';
import { validatePromoCode } from '@/domain/coupon/validatePromoCode';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { couponItemToUniversalCoupon } from '@/services/converters/coupons';
import { CouponServiceHelper } from './CouponServiceHelper';

const mockBackInTouch$ = new Subject<void>();
jest.mock('@/services/async/backInTouch$', () => ({
  get backInTouch$() {
    return mockBackInTouch$;
  },
}));

const hub = createHub();
const window = provideCloud(openClient(hub));
const signIn = () => window.auth.signInWithCustomToken(hub.accounts.customToken('ann'));
const show = CurrentShow.LiveShow.create({ id: 'kiln', primary: { userId: 'ines' } } as LiveStream);

const DAY = 86_400_000;
const item = (name: string, fields: object, expiresIn = 1): CouponItem => ({
  type: 'freeShipping',
  name,
  enabled: true,
  startedAt: Date.now() - DAY,
  createdAt: new Date(Date.now() - DAY).toISOString(),
  expiredAt: Date.now() + expiresIn * DAY,
  ...fields,
});
const amount = (discountAmount: number) => ({ type: 'discountAmount', discountAmount });
const percent = (discountPercent: number) => ({ type: 'discountPercent', discountPercent });

const serve = (answers: { [Operation in keyof CouponApi]?: (params: never) => Promise<unknown> }) =>
  new CouponServiceHelper(answers as unknown as CouponApi);
const names = (coupons: { coupon: { name?: string } }[]) => coupons.map(({ coupon }) => coupon.name);

beforeEach(signIn);
afterEach(() => jest.useRealTimers());

test('a buyer’s coupons are sorted, reload on request or reconnection, and are cleared at sign-out', async () => {
  const coupons = [
    { ...item('gone', amount(20), -1) },
    item('10%', percent(10)),
    item('$5', amount(5)),
    item('used', {}),
    item('a new kind', { type: 'mystery' }),
    item('25%', percent(25)),
    item('$10', amount(10)),
    item('free', {}),
  ].map((coupon, i) => ({
    redeemedCouponId: String(i),
    couponId: String(i),
    coupon,
    usedAt: coupon.name === 'used' ? Date.now() : undefined,
  }));
  const read = jest.fn(async () => ({ coupons }));
  const helper = serve({ couponApiControllerGetMyCoupons: read });
  const seen: unknown[] = [];
  const subscription = helper.myCoupons$.subscribe((held) => seen.push(names(held)));
  for (let moment = 0; moment < 100 && !seen.length; moment++) await sleep(30);
  expect(seen).toEqual([['free', '$10', '$5', '25%', '10%', 'gone', 'used']]);
  helper.notifyMyCouponsMayChanged();
  await sleep(1000);
  expect(read).toHaveBeenCalledTimes(1);
  helper.notifyMyCouponsMayChanged();
  await sleep(30);
  expect(read).toHaveBeenCalledTimes(2);
  await sleep(1000);
  mockBackInTouch$.next();
  await sleep(30);
  expect(read).toHaveBeenCalledTimes(3);
  await window.auth.signOut();
  expect(seen.at(-1)).toEqual([]);
  subscription.unsubscribe();
});

test('a seller’s coupons reload after the buyer has followed a seller', async () => {
  const offers = [
    { couponId: 'c', coupon: item('held', {}), redeemStatus: 'redeemed', redeemedCouponId: 'r' },
    { couponId: 'b', coupon: item('locked', amount(5)), redeemStatus: 'nonredeemable' },
    { couponId: 'a', coupon: item('open', percent(10)), redeemStatus: 'redeemable' },
  ];
  const read = jest.fn(async () => ({ coupons: offers }));
  const helper = serve({ couponApiControllerGetAvailableCoupons: read });
  expect(names(await firstValueFrom(helper.getShowRelatedCoupons$('ines')))).toEqual([
    'open',
    'locked',
    'held',
  ]);

  const subscription = helper.getShowRelatedCoupons$('ines').subscribe();
  await sleep(1100);
  read.mockClear();
  hub.documents.set('profiles/ann/followings/ines', { timestamp: window.Timestamp.now() });
  await sleep(500);
  expect(read).not.toHaveBeenCalled();
  await sleep(600);
  expect(read).toHaveBeenCalledTimes(1);
  subscription.unsubscribe();
});

test.each([
  ['own', (helper: CouponServiceHelper) => helper.myCoupons$],
  ['offered', (helper: CouponServiceHelper) => helper.getShowRelatedCoupons$('ines')],
])(
  'a failed refresh leaves the %s coupons unchanged, and a failed first request emits the error',
  async (kind, listOf) => {
    jest.useFakeTimers();
    const listWith = (name: string) => ({
      coupons: [{ couponId: 'a', redeemedCouponId: 'a', coupon: item(name, {}), redeemStatus: 'redeemable' }],
    });
    const read = jest.fn().mockRejectedValue(new Error('offline'));
    const helper = serve({
      couponApiControllerGetMyCoupons: read,
      couponApiControllerGetAvailableCoupons: read,
    });
    const seen: unknown[] = [];
    const follow = () =>
      (listOf(helper) as Observable<{ coupon: { name?: string } }[]>).subscribe({
        next: (coupons) => seen.push(...names(coupons)),
        error: ({ message }) => seen.push(message),
      });
    const addCode = (code: string) => {
      hub.documents.set(`redeemedCoupons/${kind}-${code}`, { buyerId: 'ann' });
      helper.notifyMyCouponsMayChanged();
      return jest.advanceTimersByTimeAsync(2000);
    };

    follow();
    await jest.advanceTimersByTimeAsync(2000);
    expect(seen).toEqual(['offline']);

    read.mockResolvedValueOnce(listWith('first'));
    const subscription = follow();
    await jest.advanceTimersByTimeAsync(2000);
    await addCode('lost');
    read.mockResolvedValueOnce(listWith('second'));
    await addCode('read');
    expect(seen).toEqual(['offline', 'first', 'second']);
    subscription.unsubscribe();
  },
);

test('a refused store code has its own message outside a show, and keeps the server’s error in a show', async () => {
  const refusal = new APIErrorWrapper('INVALID_ARGUMENT', 'For another store.', [
    { '@type': 'type.googleapis.com/google.rpc.BadRequest', fieldViolations: [{ field: 'sellerId' }] },
  ]);
  const redeem = jest.fn().mockRejectedValue(refusal);
  const helper = serve({
    couponApiControllerGetMyCoupons: async () => ({ coupons: [] }),
    couponApiControllerRedeemCoupon: redeem,
  });
  await expect(helper.redeemCode('glaze5')).rejects.toMatchObject({
    name: 'DisplayableError',
    message: 'Can not claim this promo code out of a show from the valid sellers',
    cause: refusal,
  });
  await expect(helper.redeemCode('glaze5', { inShow: show })).rejects.toBe(refusal);
  expect(redeem).toHaveBeenLastCalledWith({ code: 'GLAZE5', redeemCouponRequest: { sellerId: 'ines' } });
});

test.each([
  [amount(5), '$5.00', []],
  [{ ...amount(5), minimalPurchase: 0 }, '$5.00', ['Minimum purchase: $0.00']],
  [{ ...percent(14.6), applicableOrderType: 'ChildOrder' }, '15% OFF (S)', []],
  [{ minimalPurchase: 9, quantity: 50 }, 'free shipping', []],
  [{ quantityLimit: true, quantity: 10, redeemedQuantity: 3 }, 'free shipping', ['Promos available: 3/10']],
])('a coupon with %j is described by its offer, expiry date and terms', (fields, offer, terms) => {
  const expiredAt = new Date(2023, 6, 5, 17, 30);
  const coupon = couponItemToUniversalCoupon({ ...item('any', fields), expiredAt: expiredAt.toISOString() });
  expect(coupon && [couponOfferContent(coupon), ...couponSummary(coupon)]).toEqual([
    offer,
    'This promo will expire on 07/05/23 05:30 pm',
    ...terms,
  ]);
});

test('a promo code consists of six letters, digits or underscores', () => {
  const codes = ['ab_123', 'AB12CD', 'AB-123', 'AB123', 'AB12CDE', 'AB12C ', 'AB12CD\n'];
  expect(codes.filter(validatePromoCode)).toEqual(['ab_123', 'AB12CD']);
});
