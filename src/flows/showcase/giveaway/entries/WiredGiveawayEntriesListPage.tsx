import { useWiredGiveawayEntries } from '@/flows/showcase/giveaway/data/entrantHooks';
import { useWiredGiveawayByIdFromCurrentShow } from '@/flows/showcase/giveaway/data/useWiredGiveawayByIdFromCurrentShow';
import type { GiveawayParams } from '@/flows/showcase/giveaway/GiveawayParams';
import { GiveawayEntriesListPageContent } from './GiveawayEntriesListPageContent';

const WiredGiveawayEntriesListPage = ({ giveawayId }: GiveawayParams) => {
  const giveaway = useWiredGiveawayByIdFromCurrentShow(giveawayId);
  const entriesQuery = useWiredGiveawayEntries(giveawayId);
  if (!giveaway || !entriesQuery) return null;
  return (
    <GiveawayEntriesListPageContent
      isUnderBackButton
      listing={giveaway.listing}
      counterText={`${giveaway.totalEntrants} Entries`}
      entriesQuery={entriesQuery}
    />
  );
};
export default WiredGiveawayEntriesListPage;
