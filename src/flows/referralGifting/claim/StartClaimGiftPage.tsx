import { Relationship } from '@/appComponents/gifts/Relationship';
import { Button } from '@/components/buttons/Button';
import type { Listing } from '@/domain/listing/Listing';
import { fullDisplayName } from '@/domain/profile/fullDisplayName';
import type { Profile } from '@/domain/profile/Profile';
import { referrerOf } from '@/domain/referral/referralGifts';
import { CircleReferralGiftIcon } from '@/flows/referralGifting/frame/CircleReferralGiftIcon';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import type { ClaimGiftParamList } from './claimGiftNavigation';
import { useClaimGiftFlowNavigation, useClaimGiftFlowQuit } from './claimGiftNavigation';
import { ModalContent } from './ModalContent';

interface GiftAndSender {
  listing: Listing;
  profile: Profile;
}

const GiftRelationship = ({ listing, profile }: GiftAndSender) => (
  <Relationship
    first={<Relationship.Listing listing={listing} />}
    second={<Relationship.Avatar profile={profile} />}
    icon={<CircleReferralGiftIcon size={50} />}
    style={{ marginBottom: 24 }}
  />
);

const StartClaimGiftPageContent = ({
  listing,
  profile,
  onLater,
  onStart,
}: GiftAndSender & { onLater: () => void; onStart: () => void }) => (
  <>
    <ModalContent.Body>
      <GiftRelationship listing={listing} profile={profile} />
      <ModalContent.BodyText>{`Your friend ${fullDisplayName(profile)} sent you a free ${listing.name} on Zezozoredaz!`}</ModalContent.BodyText>
      <ModalContent.BodyText>
        Zezozoredaz will send this gift to you for free once you create an account and fill out all necessary
        information. You have 72 hours after creating your account to claim your gift.
      </ModalContent.BodyText>
    </ModalContent.Body>
    <ModalContent.BottomActions>
      <ModalContent.QuietButton title="Later" onPress={onLater} />
      <Button title="Start" onPress={onStart} />
    </ModalContent.BottomActions>
  </>
);

export const StartClaimGiftPage = ({ receivedReferralGift }: ClaimGiftParamList['_startClaimGift']) => {
  const { navigate } = useClaimGiftFlowNavigation();
  const quitFlow = useClaimGiftFlowQuit();
  return (
    <StartClaimGiftPageContent
      listing={receivedReferralGift.listing}
      profile={referrerOf(receivedReferralGift)}
      onLater={() => {
        AnalyticEvents.default.referralGiftingClaimGiftFlowClaimGiftLaterButtonPressed();
        quitFlow();
      }}
      onStart={() => {
        AnalyticEvents.default.referralGiftingClaimGiftFlowClaimGiftStartButtonPressed();
        navigate('_selectAddress', { receivedReferralGift });
      }}
    />
  );
};
