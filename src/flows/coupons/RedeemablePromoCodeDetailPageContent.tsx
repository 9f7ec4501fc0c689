import { format } from 'date-fns/format';
import { useState } from 'react';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { AsyncButton } from '@/components/buttons/AsyncButton';
import { Button } from '@/components/buttons/Button';
import { Typography } from '@/components/look/Typography';
import { useNavBack } from '@/components/navigation/useNavBack';
import { DATE_FORMATTER } from '@/domain/coupon/couponTexts';
import { UniversalRedeemableCoupon } from '@/domain/coupon/UniversalRedeemableCoupon';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { isDoneAlready } from '@/services/rest/isDoneAlready';
import PromoCodeDetailPageContent from './PromoCodeDetailPageContent';
import type { RedeemablePromoCodeDetailParams } from './PromoCodeParamList';
import { LockedBadge } from './promoCodeCellPresets';

const ACTIONS_HEIGHT = 70;

/** A seller's coupon, for the buyer to add to their own coupons. */
const RedeemablePromoCodeDetailPageContent = ({
  coupon: { coupon, status },
  onPageViewed,
}: RedeemablePromoCodeDetailParams) => {
  const { Status } = UniversalRedeemableCoupon;
  const { couponServiceHelper } = useServiceFactory();
  const inShow = useCurrentShow();
  const navBack = useNavBack();
  const [isAdded, setIsAdded] = useState(status === Status.Redeemed);
  usePageViewTracking((events) => onPageViewed?.(events));

  const add = async () => {
    try {
      await couponServiceHelper.redeemCode(coupon.code, { inShow });
    } catch (failure) {
      // The code may be redeemed already: `status` comes from the previous page's list, which may be outdated.
      if (!isDoneAlready(failure)) throw failure;
    }
    setIsAdded(true);
  };
  const isLocked = status === Status.Nonredeemable;
  const content = isLocked ? (
    <Button title="Got it" onPress={navBack} />
  ) : isAdded ? (
    <>
      <Typography.Text bold align="center" size={16} lineHeight={22}>
        Use at Checkout
      </Typography.Text>
      <Typography.Text semiBold align="center" size={12} lineHeight={22}>
        {`Before ${format(coupon.expiredAt, DATE_FORMATTER)}`}
      </Typography.Text>
    </>
  ) : (
    <AsyncButton title="Add" onPress={add} />
  );
  return (
    <PromoCodeDetailPageContent
      coupon={coupon}
      badge={isLocked && <LockedBadge />}
      actionArea={{ height: ACTIONS_HEIGHT, content }}
    />
  );
};
export default RedeemablePromoCodeDetailPageContent;
