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
  /** What buyers type to claim the coupon. */
  code: string;
  enabled: boolean;
  /** How many times the coupon can be claimed in total; null means no limit. */
  quantity: number | null;
  redeemedQuantity: number;
  /** The stores and shows in which it is valid. Without any it is valid everywhere. */
  storeIds?: string[] | null;
  liveStreamIds?: string[] | null;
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

/** A coupon of any type, whether it comes from the API or from the database. */
export type UniversalCoupon = UniversalAmountCoupon | UniversalPercentageCoupon | UniversalFreeShippingCoupon;

type Stored<Coupon> = Coupon extends unknown
  ? Omit<Coupon, keyof CouponTimes> & Record<keyof CouponTimes, Timestamp>
  : never;
/** A coupon as documents store it, with timestamps instead of dates. */
export type StoredCoupon = Stored<UniversalCoupon>;

const includes = (ids: string[], id: string | undefined) => id !== undefined && ids.includes(id);

export const UniversalCoupon = {
  isNotStarted: ({ startedAt }: UniversalCoupon) => startedAt.getTime() > Date.now(),
  isExpired: ({ expiredAt }: UniversalCoupon) => expiredAt.getTime() < Date.now(),

  isRelatedWithShow: ({ liveStreamIds, storeIds }: UniversalCoupon, show: CurrentShow) => {
    const { relatedLiveStreamId, seller } = showInfo(show);
    return (
      (!liveStreamIds?.length || includes(liveStreamIds, relatedLiveStreamId)) &&
      (!storeIds?.length || includes(storeIds, seller?.id))
    );
  },

  fromClientModel: ({ startedAt, expiredAt, createdAt, ...coupon }: StoredCoupon): UniversalCoupon => ({
    ...coupon,
    startedAt: startedAt.toDate(),
    expiredAt: expiredAt.toDate(),
    createdAt: createdAt.toDate(),
  }),
};
