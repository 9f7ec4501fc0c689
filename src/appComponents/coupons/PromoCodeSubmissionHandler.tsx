import { useSafeCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import type { UniversalRedeemedCoupon } from '@/domain/coupon/UniversalRedeemedCoupon';
import { CancelError } from '@/services/errors/CancelError';
import { showAlert } from '@/services/errors/showAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { PromoCodeEntryForm } from './PromoCodeEntryForm';

interface PromoCodeSubmissionHandlerProps {
  onSuccessfulSubmission?: (coupon: UniversalRedeemedCoupon) => void;
  autoFocus?: boolean;
}

/** Redeems a typed promo code, which adds its coupon to the buyer's own. */
export const PromoCodeSubmissionHandler = ({
  onSuccessfulSubmission,
  autoFocus,
}: PromoCodeSubmissionHandlerProps) => {
  const { couponServiceHelper } = useServiceFactory();
  const inShow = useSafeCurrentShow();
  const submitCode = async (code: string) => {
    const coupon = await couponServiceHelper.redeemCode(code, { inShow });
    if (!coupon) {
      showAlert('Not a valid coupon code!');
      throw new CancelError();
    }
    onSuccessfulSubmission?.(coupon);
  };
  return (
    <PromoCodeEntryForm
      autoFocus={autoFocus}
      submitCode={submitCode}
      onSubmittedCode={() => {
        couponServiceHelper.notifyMyCouponsMayChanged();
        showAlert('Promo code redeemed successfully');
      }}
    />
  );
};
