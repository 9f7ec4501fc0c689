import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { AngularGradientButton } from '@/components/buttons/AngularGradientButton';
import { VariantButton } from '@/components/buttons/VariantButton';
import type { GiveawayItem } from '@/domain/giveaway/GiveawayItem';
import { isCancelable, isWaitingForWinner } from '@/domain/giveaway/giveawayStates';
import { useWiredGiveawayByIdFromCurrentShow } from '@/flows/showcase/giveaway/data/useWiredGiveawayByIdFromCurrentShow';
import { GiveawayDetailPageContent } from '@/flows/showcase/giveaway/detail/GiveawayDetailPageContent';
import { WiredEntriesRow, WiredWinnersRow } from '@/flows/showcase/giveaway/detail/peopleRows';
import { useGiveawayPresses } from '@/flows/showcase/giveaway/detail/useGiveawayPresses';
import type { GiveawayParams } from '@/flows/showcase/giveaway/GiveawayParams';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { WiredGiveawayMenu } from './WiredGiveawayMenu';

/** The same page before and after the draw, so that neither the picture nor the scroll position is lost. */
const PageContent = ({ giveaway }: { giveaway: GiveawayItem }) => {
  const { id: giveawayId } = giveaway;
  const navigation = useShowCaseActionScreensNavigation();
  const isWaiting = isWaitingForWinner(giveaway);
  const selectWinner = () => {
    AnalyticEvents.default.giveawayWinnerSelectFlowStarted();
    navigation.push('_giveaway_selectWinner', { giveawayId });
  };
  return (
    <GiveawayDetailPageContent
      {...useGiveawayPresses(giveaway)}
      giveaway={giveaway}
      beforeContent={
        isWaiting ? (
          <WiredEntriesRow giveawayId={giveawayId} titleOf={(count) => `Entries ${count}`} />
        ) : (
          <WiredWinnersRow giveawayId={giveawayId} titleText="Winners" />
        )
      }
      primaryActions={
        isWaiting && (
          <VariantButton Variant={AngularGradientButton} onPress={selectWinner}>
            Select Winner
          </VariantButton>
        )
      }
      secondaryActions={isCancelable(giveaway) && <WiredGiveawayMenu giveawayId={giveawayId} />}
    />
  );
};

const WiredHostGiveawayDetailPage = ({ giveawayId }: GiveawayParams) => {
  const giveaway = useWiredGiveawayByIdFromCurrentShow(giveawayId);
  return giveaway && <PageContent giveaway={giveaway} />;
};
export default WiredHostGiveawayDetailPage;
