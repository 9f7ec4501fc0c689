import { EnterNewPromoCodePurchasePage } from './EnterNewPromoCodePurchasePage';
import { PromoCodeDetailPage } from './PromoCodeDetailPage';
import type { PromoCodeParamList } from './PromoCodeParamList';
import { PromoCodeShowcasePage } from './PromoCodeShowcasePage';
import { RedeemablePromoCodeDetailPage } from './RedeemablePromoCodeDetailPage';
import { RelatedPromoCodePage } from './RelatedPromoCodePage';

/** The pages for the promo codes of the seller whose show, profile or product is open, and for the buyer's own. */
export const PromoCodeScreens = {
  _promoCode_showRelatedPromoList: RelatedPromoCodePage,
  _promoCode_redeemableDetail: RedeemablePromoCodeDetailPage,
  _promoCode_myPromoList: PromoCodeShowcasePage,
  _promoCode_detail: PromoCodeDetailPage,
  _promoCode_enterNew: EnterNewPromoCodePurchasePage,
};

declare module '@/appComponents/showSheet/ShowCaseActionParamList' {
  interface ShowSheetParams extends PromoCodeParamList {}
}
