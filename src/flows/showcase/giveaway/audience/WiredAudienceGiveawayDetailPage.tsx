import { StyleSheet, View } from 'react-native';
import { Confetti } from '@/components/look/Confetti';
import type { GiveawayItem } from '@/domain/giveaway/GiveawayItem';
import { isOpenForEntries } from '@/domain/giveaway/giveawayStates';
import { useWiredGiveawayByIdFromCurrentShow } from '@/flows/showcase/giveaway/data/useWiredGiveawayByIdFromCurrentShow';
import { GiveawayDetailPageContent } from '@/flows/showcase/giveaway/detail/GiveawayDetailPageContent';
import { WiredEntriesRow, WiredWinnersRow } from '@/flows/showcase/giveaway/detail/peopleRows';
import { useGiveawayPresses } from '@/flows/showcase/giveaway/detail/useGiveawayPresses';
import type { GiveawayParams } from '@/flows/showcase/giveaway/GiveawayParams';
import { PrimaryActions } from './PrimaryActions';
import { useAudienceStatus } from './useAudienceStatus';
import { usePlayingConfetti } from './usePlayingConfetti';
import { useWiredEnterGiveaway } from './useWiredEnterGiveaway';

const RunningStatePageContent = ({ giveaway }: { giveaway: GiveawayItem }) => {
  const presses = useGiveawayPresses(giveaway);
  const status = useAudienceStatus(giveaway.id);
  const enter = useWiredEnterGiveaway(giveaway.id);
  const [isCelebrating, celebrate] = usePlayingConfetti();
  return (
    <View style={styles.page}>
      <GiveawayDetailPageContent
        {...presses}
        giveaway={giveaway}
        beforeContent={<WiredEntriesRow giveawayId={giveaway.id} titleOf={(count) => `Entries (${count})`} />}
        primaryActions={
          <PrimaryActions
            status={status}
            onPressEnter={() => enter().then(celebrate)}
            onPressShare={presses.onShare}
          />
        }
      />
      {isCelebrating && <Confetti />}
    </View>
  );
};

const FinishedStatePageContent = ({ giveaway }: { giveaway: GiveawayItem }) => (
  <GiveawayDetailPageContent
    {...useGiveawayPresses(giveaway)}
    giveaway={giveaway}
    beforeContent={<WiredWinnersRow giveawayId={giveaway.id} />}
  />
);

const WiredAudienceGiveawayDetailPage = ({ giveawayId }: GiveawayParams) => {
  const giveaway = useWiredGiveawayByIdFromCurrentShow(giveawayId);
  if (!giveaway) return null;
  return isOpenForEntries(giveaway) ? (
    <RunningStatePageContent giveaway={giveaway} />
  ) : (
    <FinishedStatePageContent giveaway={giveaway} />
  );
};
export default WiredAudienceGiveawayDetailPage;

const styles = StyleSheet.create({ page: { flex: 1 } });
