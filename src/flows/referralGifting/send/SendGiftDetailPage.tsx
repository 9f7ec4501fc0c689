import { GiftDetail } from '@/flows/referralGifting/catalogue/GiftDetail';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import type { SendGiftParamList } from './sendGiftNavigation';
import { useSendGiftFlowNavigation } from './sendGiftNavigation';

export const SendGiftDetailPage = ({ gift }: SendGiftParamList['_selectGiftDetail']) => {
  const { push } = useSendGiftFlowNavigation();
  usePageViewTracking((events) => events.referralGiftDetailPageViewed());
  return (
    <GiftDetail
      gift={gift}
      buttonTitle="Select"
      onVariantSelected={() => AnalyticEvents.default.referralGiftingSendGiftFlowVariantSelected()}
      onConfirm={(variantId) => {
        AnalyticEvents.default.referralGiftingSendGiftFlowGiftConfirmed();
        push('_sendGift', { gift, variantId });
      }}
    />
  );
};
