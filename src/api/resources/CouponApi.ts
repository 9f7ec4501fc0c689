import type { HeldCoupon, OfferedCoupon } from '@/api/models/money';
import type { WireDate } from '@/api/models/records';
import { body, get, optionalBody, post, put, text } from '@/api/operation';
import { resource } from '@/api/resource';

export class CouponApi extends resource({
  couponApiControllerAssignCouponsToUser: post('/v1/stores/{sellerId}/coupons:assignToUser', {
    assignCouponsToUserRequest: body(),
  }),
  couponApiControllerCreateCouponByAdmin: post('/v1/coupons', { createCouponByAdminDto: body() }).json(),
  couponApiControllerCreateCouponBySeller: post('/v1/stores/{sellerId}/coupons', {
    createCouponBySellerDto: body(),
  }).json(),
  couponApiControllerDisableCoupon: post('/v1/coupons/{couponId}:disable'),
  couponApiControllerEditCouponByAdmin: put('/v1/coupons/{couponId}', { editCouponByAdminDto: body() }),
  couponApiControllerEditCouponBySeller: put('/v1/stores/{sellerId}/coupons/{couponId}', {
    editCouponBySellerDto: body(),
  }),
  couponApiControllerEnableCoupon: post('/v1/coupons/{couponId}:enable'),
  couponApiControllerGetAvailableAssignToUserCoupons: get(
    '/v1/stores/{sellerId}/coupons:getAvailableAssignToUserCoupons',
  ).json(),
  couponApiControllerGetAvailableCoupons: get('/v1/coupons', { sellerId: text }).json<{
    coupons: OfferedCoupon[];
  }>(),
  couponApiControllerGetCouponDetail: get('/v1/coupons/{couponId}', { sellerId: text }).json<{
    data?: (OfferedCoupon & { redeemedCoupon?: { usedAt?: WireDate } }) | null;
  }>(),
  couponApiControllerGetMyCoupons: get('/v1/users/{userId}/coupons').json<{ coupons: HeldCoupon[] }>(),
  couponApiControllerRedeemCoupon: post('/v1/coupons/{code}:redeem', {
    redeemCouponRequest: optionalBody<{ sellerId?: string }>(),
  }).json<HeldCoupon>(),
}) {}
