import type { Observable } from 'rxjs';
import type { UniversalCoupon } from '@/domain/coupon/UniversalCoupon';
import type { UniversalRedeemableCoupon } from '@/domain/coupon/UniversalRedeemableCoupon';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';

export interface RelatedPromoCodeParams {
  showRelatedCoupons$: Observable<UniversalRedeemableCoupon[]>;
}
export interface RedeemablePromoCodeDetailParams {
  coupon: UniversalRedeemableCoupon;
  onPageViewed?: (events: AnalyticEvents) => void;
}
export interface PromoCodeDetailParams {
  coupon: UniversalCoupon;
}

/** The params of the promo code pages, which several stacks mount. */
export type PromoCodeParamList = {
  _promoCode_showRelatedPromoList: RelatedPromoCodeParams;
  _promoCode_redeemableDetail: RedeemablePromoCodeDetailParams;
  _promoCode_myPromoList: undefined;
  _promoCode_detail: PromoCodeDetailParams;
  _promoCode_enterNew: undefined;
};
