import { Button } from '@/components/buttons/Button';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { Colors } from '@/components/look/Colors';
import type { Delivery } from '@/flows/referralGifting/claim/claimGiftNavigation';
import {
  useClaimGiftFlowNavigation,
  useOnClaimGiftFlowQuit,
} from '@/flows/referralGifting/claim/claimGiftNavigation';
import { ModalContent } from '@/flows/referralGifting/claim/ModalContent';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';

const EmptyBoxIcon = drawIcon({
  grid: [24, 24],
  size: [88, 88],
  fill: Colors.Purple,
  shapes: (color) => (
    <LinePath
      d="M5 11h14v10H5ZM5 11 2 7.5M19 11l3-3.5M12 3v3M8 4.5l1 2.5M16 4.5 15 7M9.5 14.5v.3M14.5 14.5v.3M10 18.3a2.6 2.6 0 0 1 4 0"
      color={color}
      width={1.1}
    />
  ),
});

const ClaimGiftFailPagePageContent = ({ onChoose }: { onChoose: () => void }) => (
  <>
    <ModalContent.IconBody titleText="Oops!" Icon={EmptyBoxIcon}>
      <ModalContent.BodyText>
        Sorry, the gift you are claiming is currently out of stock
      </ModalContent.BodyText>
      <ModalContent.BodyText>
        But don’t worry, we have many other gift options for you to choose!
      </ModalContent.BodyText>
    </ModalContent.IconBody>
    <ModalContent.BottomActions>
      <Button title="Choose Alternative" onPress={onChoose} />
    </ModalContent.BottomActions>
  </>
);

export const ClaimGiftFailPage = (delivery: Delivery) => {
  const { navigate } = useClaimGiftFlowNavigation();
  usePageViewTracking((events) => events.referralGiftingClaimGiftFlowChooseAnotherGiftPageShowedUp());
  useOnClaimGiftFlowQuit(() =>
    AnalyticEvents.default.referralGiftingClaimGiftFlowChooseAnotherGiftPageCancelled(),
  );
  return (
    <ClaimGiftFailPagePageContent
      onChoose={() => {
        AnalyticEvents.default.referralGiftingClaimGiftFlowChooseAnotherGiftPageContinued();
        navigate('_chooseGift', delivery);
      }}
    />
  );
};
