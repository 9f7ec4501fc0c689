import { useSafeCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useNavBack } from '@/components/navigation/useNavBack';
import { showAlert } from '@/services/errors/showAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { EnterNewPromoCodePageContent } from './EnterNewPromoCodePageContent';

/** Redeems a promo code, which adds its coupon to the buyer's own, and goes back. */
const EnterNewPromoCodePurchasePageContent = ({ onSubmitted }: { onSubmitted?: () => void }) => {
  const { couponServiceHelper } = useServiceFactory();
  const inShow = useSafeCurrentShow();
  const navBack = useNavBack();
  return (
    <EnterNewPromoCodePageContent
      submitCode={async (code) => {
        await couponServiceHelper.redeemCode(code, { inShow });
        onSubmitted?.();
      }}
      onSubmittedCode={() => {
        couponServiceHelper.notifyMyCouponsMayChanged();
        showAlert('Redeem succeed');
        navBack();
      }}
    />
  );
};
export default EnterNewPromoCodePurchasePageContent;
