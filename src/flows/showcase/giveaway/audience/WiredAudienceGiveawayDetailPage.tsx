import type { ComponentProps } from 'react';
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

type EntryActionsProps = Omit<ComponentProps<typeof PrimaryActions>, 'status'> & GiveawayParams;

const EntryActions = ({ giveawayId, ...on }: EntryActionsProps) => (
  <PrimaryActions {...on} status={useAudienceStatus(giveawayId)} />
);

/** The same page before and after the draw, so that neither the picture nor the scroll position is lost. */
const PageContent = ({ giveaway }: { giveaway: GiveawayItem }) => {
  const { id: giveawayId } = giveaway;
  const presses = useGiveawayPresses(giveaway);
  const enter = useWiredEnterGiveaway(giveawayId);
  const [isCelebrating, celebrate] = usePlayingConfetti();
  const isOpen = isOpenForEntries(giveaway);
  return (
    <View style={styles.page}>
      <GiveawayDetailPageContent
        {...presses}
        giveaway={giveaway}
        beforeContent={
          isOpen ? (
            <WiredEntriesRow giveawayId={giveawayId} titleOf={(count) => `Entries (${count})`} />
          ) : (
            <WiredWinnersRow giveawayId={giveawayId} />
          )
        }
        primaryActions={
          isOpen && (
            <EntryActions
              giveawayId={giveawayId}
              onPressEnter={() => enter().then(celebrate)}
              onPressShare={presses.onShare}
            />
          )
        }
      />
      {isCelebrating && <Confetti />}
    </View>
  );
};

const WiredAudienceGiveawayDetailPage = ({ giveawayId }: GiveawayParams) => {
  const giveaway = useWiredGiveawayByIdFromCurrentShow(giveawayId);
  return giveaway && <PageContent giveaway={giveaway} />;
};
export default WiredAudienceGiveawayDetailPage;

const styles = StyleSheet.create({ page: { flex: 1 } });
