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

const RunningStatePageContent = ({ giveaway }: { giveaway: GiveawayItem }) => {
  const { id: giveawayId } = giveaway;
  const navigation = useShowCaseActionScreensNavigation();
  const selectWinner = () => {
    AnalyticEvents.default.giveawayWinnerSelectFlowStarted();
    navigation.push('_giveaway_selectWinner', { giveawayId });
  };
  return (
    <GiveawayDetailPageContent
      {...useGiveawayPresses(giveaway)}
      giveaway={giveaway}
      beforeContent={<WiredEntriesRow giveawayId={giveawayId} titleOf={(count) => `Entries ${count}`} />}
      primaryActions={
        <VariantButton Variant={AngularGradientButton} onPress={selectWinner}>
          Select Winner
        </VariantButton>
      }
      secondaryActions={<WiredGiveawayMenu giveawayId={giveawayId} />}
    />
  );
};

const FinishedStatePageContent = ({ giveaway }: { giveaway: GiveawayItem }) => (
  <GiveawayDetailPageContent
    {...useGiveawayPresses(giveaway)}
    giveaway={giveaway}
    beforeContent={<WiredWinnersRow giveawayId={giveaway.id} titleText="Winners" />}
    secondaryActions={isCancelable(giveaway) && <WiredGiveawayMenu giveawayId={giveaway.id} />}
  />
);

const WiredHostGiveawayDetailPage = ({ giveawayId }: GiveawayParams) => {
  const giveaway = useWiredGiveawayByIdFromCurrentShow(giveawayId);
  if (!giveaway) return null;
  return isWaitingForWinner(giveaway) ? (
    <RunningStatePageContent giveaway={giveaway} />
  ) : (
    <FinishedStatePageContent giveaway={giveaway} />
  );
};
export default WiredHostGiveawayDetailPage;
