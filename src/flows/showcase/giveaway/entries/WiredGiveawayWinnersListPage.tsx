import {
  useWiredGiveawayHistoricalWinners,
  useWiredGiveawayWinnerCount,
} from '@/flows/showcase/giveaway/data/entrantHooks';
import { useWiredGiveawayByIdFromCurrentShow } from '@/flows/showcase/giveaway/data/useWiredGiveawayByIdFromCurrentShow';
import type { GiveawayParams } from '@/flows/showcase/giveaway/GiveawayParams';
import { GiveawayEntriesListPageContent } from './GiveawayEntriesListPageContent';

/** Winners who have declined are listed, but not counted. */
const WiredGiveawayWinnersListPage = ({ giveawayId }: GiveawayParams) => {
  const giveaway = useWiredGiveawayByIdFromCurrentShow(giveawayId);
  const winnersQuery = useWiredGiveawayHistoricalWinners(giveawayId);
  const count = useWiredGiveawayWinnerCount(giveawayId);
  if (!giveaway || !winnersQuery) return null;
  return (
    <GiveawayEntriesListPageContent
      isUnderBackButton
      listing={giveaway.listing}
      counterText={`${count} Winners`}
      entriesQuery={winnersQuery}
    />
  );
};
export default WiredGiveawayWinnersListPage;
