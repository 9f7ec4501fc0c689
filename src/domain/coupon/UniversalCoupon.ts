import type { CouponItem } from '@/api/models/money';
import type { Timestamp } from '@/domain/basics/Timestamp';
import type { CouponType } from '@/domain/enums/orders';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';

interface CouponTimes {
  startedAt: Date;
  expiredAt: Date;
  createdAt: Date;
}
interface CouponCommon extends CouponTimes {
  /** What buyers type to add it. */
  code: string;
  enabled: boolean;
  /** How many can be added in all; null when that is not limited. */
  quantity: number | null;
  redeemedQuantity: number;
  /** The stores and shows in which it is valid. Without any it is valid everywhere. */
  storeIds?: string[];
  liveStreamIds?: string[];
  couponCreateMethod?: CouponItem['couponCreateMethod'];
  onlyNewUser: boolean;
  onlyPurchasedUser: boolean;
  onlyFollower: boolean;
  oncePerStore: boolean;
  onlyNewUserPerStore: boolean;
  onlyReactivatedUser: boolean;
  userGroupIds: string[];
  sellerGroupIds: string[];
  name?: string;
  description?: string;
  imageUrl?: string;
  pagUrl?: string;
}
export interface UniversalAmountCoupon extends CouponCommon {
  type: typeof CouponType.DiscountAmount;
  discountAmount: number;
  minimalPurchase?: number;
}
export interface UniversalPercentageCoupon extends CouponCommon {
  type: typeof CouponType.DiscountPercent;
  discountPercent: number;
  maximumDiscount?: number;
  excludedDropshipPartnerIds?: string[];
  applicableOrderType?: CouponItem['applicableOrderType'];
}
export interface UniversalFreeShippingCoupon extends CouponCommon {
  type: typeof CouponType.FreeShipping;
  minimalPurchase?: number;
}

/** A promo code of any kind, wherever the app got it from. */
export type UniversalCoupon = UniversalAmountCoupon | UniversalPercentageCoupon | UniversalFreeShippingCoupon;

type Stored<Coupon> = Coupon extends unknown
  ? Omit<Coupon, keyof CouponTimes> & Record<keyof CouponTimes, Timestamp>
  : never;
/** As documents hold it. */
export type StoredCoupon = Stored<UniversalCoupon>;

const includes = (ids: string[], id: string | undefined) => id !== undefined && ids.includes(id);

export const UniversalCoupon = {
  isNotStarted: ({ startedAt }: UniversalCoupon) => startedAt.getTime() > Date.now(),
  isExpired: ({ expiredAt }: UniversalCoupon) => expiredAt.getTime() < Date.now(),

  isRelatedWithShow: ({ liveStreamIds = [], storeIds = [] }: UniversalCoupon, show: CurrentShow) => {
    const { relatedLiveStreamId, seller } = showInfo(show);
    return (
      (!liveStreamIds.length || includes(liveStreamIds, relatedLiveStreamId)) &&
      (!storeIds.length || includes(storeIds, seller?.id))
    );
  },

  fromClientModel: ({ startedAt, expiredAt, createdAt, ...coupon }: StoredCoupon): UniversalCoupon => ({
    ...coupon,
    startedAt: startedAt.toDate(),
    expiredAt: expiredAt.toDate(),
    createdAt: createdAt.toDate(),
  }),
};
