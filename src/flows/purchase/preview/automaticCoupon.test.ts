import type { UniversalRedeemedCoupon } from '@/domain/coupon/UniversalRedeemedCoupon';
import { createAutomaticCoupon } from './automaticCoupon';

const coupon = (id: string) => ({ id, couponId: id }) as UniversalRedeemedCoupon;
const [a, b] = [coupon('a'), coupon('b')];

/** Returns the coupons that are selected after each server response. The responses are pairs of [selected, usable]. */
const choices = (
  answers: [UniversalRedeemedCoupon[], UniversalRedeemedCoupon[]][],
  buyerChoosesBefore = Number.POSITIVE_INFINITY,
) => {
  const automatic = createAutomaticCoupon();
  return answers.map(([coupons, usableCoupons], i) => {
    if (i === buyerChoosesBefore) automatic.end();
    return automatic.choose({ coupons, usableCoupons }).coupons;
  });
};

test('the first usable coupon is selected automatically until the buyer or the server changes the selection', () => {
  const all = [a, b];
  expect(
    choices([
      [[], all],
      [[a], all],
      [[], all],
      [[a, b], all],
    ]),
  ).toEqual([[a], [a], [], [a, b]]);
  // The server replaces the automatic choice: from then on its own choice counts.
  expect(
    choices([
      [[], all],
      [[b], all],
      [[a], all],
    ]),
  ).toEqual([[a], [b], [a]]);
  // At first there is no usable coupon. Then the buyer selects the second of two.
  expect(
    choices(
      [
        [[], []],
        [[b], all],
      ],
      1,
    ),
  ).toEqual([[], [b]]);
});
