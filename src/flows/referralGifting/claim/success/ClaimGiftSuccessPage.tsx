import { ActivityIndicator } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Colors } from '@/components/look/Colors';
import { Typography } from '@/components/look/Typography';
import { fullDisplayName } from '@/domain/profile/fullDisplayName';
import type { ClaimGiftParamList } from '@/flows/referralGifting/claim/claimGiftNavigation';
import {
  useClaimGiftFlowNavigation,
  useClaimGiftFlowQuit,
} from '@/flows/referralGifting/claim/claimGiftNavigation';
import { ModalContent } from '@/flows/referralGifting/claim/ModalContent';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useWiredIsUserFollowingAnySeller } from './useWiredIsUserFollowingAnySeller';

type ClaimGiftNextStep =
  | { type: 'followSellers'; onPressStart: () => void; onPressSkip: () => void }
  | { type: 'done'; onPressDone: () => void };
type SuccessParams = ClaimGiftParamList['_claimSuccess'];

const PartyPopper = ({ size }: { size: number }) => (
  <Typography.Text aria-hidden size={size} lineHeight={size * 1.25}>
    🎉
  </Typography.Text>
);

const ClaimGiftSuccessPageContent = ({
  referrer,
  giftListing,
  nextStep,
}: SuccessParams & { nextStep?: ClaimGiftNextStep }) => (
  <>
    <ModalContent.IconBody titleText="Yay!" Icon={PartyPopper}>
      <ModalContent.BodyText>
        <Typography.Text bold size={14}>
          {giftListing.name}
        </Typography.Text>
        {' is on its way to you. We will email you a confirmation and update once the product is shipped'}
      </ModalContent.BodyText>
      {nextStep?.type === 'followSellers' && (
        <ModalContent.BodyText>{`Meanwhile, check out who your friend ${fullDisplayName(referrer)} is following on KESTRIX`}</ModalContent.BodyText>
      )}
    </ModalContent.IconBody>
    <ModalContent.BottomActions>
      {!nextStep && <ActivityIndicator aria-label="Loading" color={Colors.Gray3} />}
      {nextStep?.type === 'done' && <Button title="Done" onPress={nextStep.onPressDone} />}
      {nextStep?.type === 'followSellers' && (
        <>
          <ModalContent.QuietButton title="Skip" onPress={nextStep.onPressSkip} />
          <Button title="Start" onPress={nextStep.onPressStart} />
        </>
      )}
    </ModalContent.BottomActions>
  </>
);

export const ClaimGiftSuccessPage = ({ referrer, giftListing }: SuccessParams) => {
  const { navigate } = useClaimGiftFlowNavigation();
  const quitFlow = useClaimGiftFlowQuit();
  const followsSellers = useWiredIsUserFollowingAnySeller(referrer);
  const nextStep: ClaimGiftNextStep = followsSellers
    ? {
        type: 'followSellers',
        onPressStart: () => {
          AnalyticEvents.default.referralGiftingClaimGiftFlowGiftClaimedPageBrowseStoresButtonPressed();
          navigate('_followStores', { referrer });
        },
        onPressSkip: () => {
          AnalyticEvents.default.referralGiftingClaimGiftFlowGiftClaimedPageSkipButtonPressed();
          quitFlow();
        },
      }
    : { type: 'done', onPressDone: quitFlow };
  return (
    <ClaimGiftSuccessPageContent
      referrer={referrer}
      giftListing={giftListing}
      nextStep={followsSellers === undefined ? undefined : nextStep}
    />
  );
};
