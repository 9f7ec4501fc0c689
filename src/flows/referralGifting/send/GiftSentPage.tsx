import { Button } from '@/components/buttons/Button';
import { Colors } from '@/components/look/Colors';
import { CircleReferralGiftIcon } from '@/flows/referralGifting/frame/CircleReferralGiftIcon';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { BottomAreaButtonContainer, BottomSheetDialogContent } from './BottomSheetDialogContent';
import { useSendGiftFlowQuit, useSendGiftFlowResetToInitialPage } from './sendGiftNavigation';

export const GiftSentPage = () => {
  const beginAnew = useSendGiftFlowResetToInitialPage();
  const quitFlow = useSendGiftFlowQuit();
  usePageViewTracking((events) => events.referralGiftFreeGiftSentPageViewed());
  const sendAnother = () => {
    AnalyticEvents.default.referralGiftingSendGiftFlowCongratsPageSendAnotherGiftButtonPressed();
    beginAnew();
  };
  const finish = () => {
    AnalyticEvents.default.referralGiftingSendGiftFlowCongratsPageQuitFlowButtonPressed();
    quitFlow();
  };
  return (
    <BottomSheetDialogContent
      Icon={CircleReferralGiftIcon}
      title="Congratulations"
      description={[
        'Your friends will receive the invite link to signup and once they set up an account, they will be sent a gift free of charge!',
      ]}
      primaryActions={
        <BottomAreaButtonContainer>
          <Button title="Send Another Gift" backgroundColor={Colors.Gray7} whiteText onPress={sendAnother} />
          <Button title="Done" onPress={finish} style={{ flex: 1 }} />
        </BottomAreaButtonContainer>
      }
    />
  );
};
