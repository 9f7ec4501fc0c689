import { Button } from '@/components/buttons/Button';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { Colors } from '@/components/look/Colors';
import { useCleanStackAndPush } from '@/components/navigation/useCleanStackAndPush';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { BottomAreaButtonContainer, BottomSheetDialogContent } from './BottomSheetDialogContent';
import { useSendGiftFlowNavigation, useSendGiftFlowResetToInitialPage } from './sendGiftNavigation';

const PaperPlaneIcon = drawIcon({
  grid: [24, 24],
  size: [60, 60],
  fill: Colors.Purple,
  shapes: (color) => <LinePath d="M21 3 3 10.5l7 3.5 3.5 7ZM21 3 10 14" color={color} width={1.3} />,
});

export const ConfirmSentPage = () => {
  const navigation = useSendGiftFlowNavigation();
  const cleanStackAndPush = useCleanStackAndPush();
  const beginAnew = useSendGiftFlowResetToInitialPage();
  usePageViewTracking((events) => events.referralGiftConfirmSendingPageViewed());
  const resend = () => {
    AnalyticEvents.default.referralGiftingSendGiftFlowConfirmLinkSharedPageResendButtonPressed();
    beginAnew();
  };
  const confirm = () => {
    AnalyticEvents.default.referralGiftingSendGiftFlowConfirmLinkSharedPageSharedButtonPressed();
    cleanStackAndPush(navigation, '_giftSent');
  };
  return (
    <BottomSheetDialogContent
      Icon={PaperPlaneIcon}
      title="Successfully sent the gift link?"
      description={[
        'Make sure you have sent the link properly',
        'If you need to choose another sending method, please click “Re-send”',
      ]}
      primaryActions={
        <BottomAreaButtonContainer>
          <Button
            title="Re-Send"
            backgroundColor={Colors.Gray7}
            whiteText
            onPress={resend}
            style={{ flex: 1 }}
          />
          <Button title="Yes" onPress={confirm} style={{ flex: 1 }} />
        </BottomAreaButtonContainer>
      }
    />
  );
};
