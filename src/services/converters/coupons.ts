import { RedeemStatus } from '@/api/enums/coupons';
import type { CouponItem, HeldCoupon, OfferedCoupon } from '@/api/models/money';
import type { WireDate } from '@/api/models/records';
import type {
  UniversalAmountCoupon,
  UniversalCoupon,
  UniversalFreeShippingCoupon,
  UniversalPercentageCoupon,
} from '@/domain/coupon/UniversalCoupon';
import { UniversalRedeemableCoupon } from '@/domain/coupon/UniversalRedeemableCoupon';
import type { UniversalRedeemedCoupon } from '@/domain/coupon/UniversalRedeemedCoupon';
import { CouponType } from '@/domain/enums/orders';
import { clientNow } from '@/services/cloud';
import { apiServerTimeToAppDate } from './timestampFromDate';

export const apiServerTimeToDateObject = (time: WireDate | undefined) =>
  (apiServerTimeToAppDate(time) ?? clientNow()).toDate();

export const couponItemToUniversalCouponCommon = (item: CouponItem) => ({
  code: item.code ?? '',
  enabled: item.enabled ?? false,
  quantity: item.quantityLimit ? (item.quantity ?? 0) : null,
  redeemedQuantity: item.redeemedQuantity ?? 0,
  startedAt: apiServerTimeToDateObject(item.startedAt),
  expiredAt: apiServerTimeToDateObject(item.expiredAt),
  createdAt: apiServerTimeToDateObject(item.createdAt),
  storeIds: item.storeIds,
  liveStreamIds: item.liveStreamIds,
  couponCreateMethod: item.couponCreateMethod,
  onlyNewUser: item.onlyNewUser ?? false,
  onlyPurchasedUser: item.onlyPurchasedUser ?? false,
  onlyFollower: item.onlyFollower ?? false,
  oncePerStore: item.oncePerStore ?? false,
  onlyNewUserPerStore: item.onlyNewUserPerStore ?? false,
  onlyReactivatedUser: item.onlyReactivatedUser ?? false,
  userGroupIds: item.userGroupIds ?? [],
  sellerGroupIds: item.sellerGroupIds ?? [],
  name: item.name,
  description: item.description,
  imageUrl: item.imageUrl,
  pagUrl: item.pagUrl,
});

export const couponItemToUniversalAmountCoupon = (item: CouponItem): UniversalAmountCoupon => ({
  ...couponItemToUniversalCouponCommon(item),
  type: CouponType.DiscountAmount,
  discountAmount: item.discountAmount ?? 0,
  minimalPurchase: item.minimalPurchase,
});

export const couponItemToUniversalPercentageCoupon = (item: CouponItem): UniversalPercentageCoupon => ({
  ...couponItemToUniversalCouponCommon(item),
  type: CouponType.DiscountPercent,
  discountPercent: item.discountPercent ?? 0,
  maximumDiscount: item.maximumDiscount,
  excludedDropshipPartnerIds: item.excludedDropshipPartnerIds,
  applicableOrderType: item.applicableOrderType,
});

export const couponItemToUniversalFreeShippingCoupon = (item: CouponItem): UniversalFreeShippingCoupon => ({
  ...couponItemToUniversalCouponCommon(item),
  type: CouponType.FreeShipping,
  minimalPurchase: item.minimalPurchase,
});

/** Null for an unknown type, which a newer server may send: it must not break the rest of a list. */
export const couponItemToUniversalCoupon = (item: CouponItem): UniversalCoupon | null => {
  switch (item.type) {
    case CouponType.DiscountAmount:
      return couponItemToUniversalAmountCoupon(item);
    case CouponType.DiscountPercent:
      return couponItemToUniversalPercentageCoupon(item);
    case CouponType.FreeShipping:
      return couponItemToUniversalFreeShippingCoupon(item);
    default:
      return null;
  }
};

const usedAtOf = (usedAt: WireDate | undefined) => (usedAt ? apiServerTimeToDateObject(usedAt) : undefined);

export const myCouponDtoToUniversalRedeemedCoupon = (held: HeldCoupon): UniversalRedeemedCoupon | null => {
  const coupon = couponItemToUniversalCoupon(held.coupon);
  return (
    coupon && {
      id: held.redeemedCouponId,
      couponId: held.couponId,
      coupon: { ...coupon, redeemedQuantity: held.redeemedQuantity ?? coupon.redeemedQuantity },
      usedAt: usedAtOf(held.usedAt),
    }
  );
};

export const availableCouponDtoToUniversalRedeemableCoupon = (
  offered: OfferedCoupon,
): UniversalRedeemableCoupon | null => {
  const { Status } = UniversalRedeemableCoupon;
  const { couponId, reason, redeemedCouponId = '' } = offered;
  const coupon = couponItemToUniversalCoupon(offered.coupon);
  if (!coupon) return null;
  switch (offered.redeemStatus) {
    case RedeemStatus.Nonredeemable:
      return { couponId, coupon, status: Status.Nonredeemable, reason: reason ?? '' };
    case RedeemStatus.Redeemable:
      return { couponId, coupon, status: Status.Redeemable };
    case RedeemStatus.Redeemed:
      return { couponId, coupon, status: Status.Redeemed, redeemedCouponId };
    default:
      return null;
  }
};

export const couponDetailDtoToUniversalRedeemableCoupon = (
  detail: OfferedCoupon & { redeemedCoupon?: { usedAt?: WireDate } },
): UniversalRedeemableCoupon | null => {
  const offered = availableCouponDtoToUniversalRedeemableCoupon(detail);
  return offered?.status === UniversalRedeemableCoupon.Status.Redeemed
    ? { ...offered, usedAt: usedAtOf(detail.redeemedCoupon?.usedAt) }
    : offered;
};
