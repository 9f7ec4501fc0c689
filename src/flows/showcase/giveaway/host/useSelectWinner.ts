import { firstValueFrom } from 'rxjs';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { useNavBack } from '@/components/navigation/useNavBack';
import type { GiveawayEntrant } from '@/domain/giveaway/GiveawayEntrant';
import { useWiredAllGiveawayEntries } from '@/flows/showcase/giveaway/data/entrantHooks';
import { useGiveawayShowRef } from '@/flows/showcase/giveaway/data/useGiveawayShowRef';
import { useRandomSelectorModalController } from '@/flows/showcase/randomPicker/RandomSelectorModalContext';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/** A single free item, for which the host pays the shipping. */
const asPrize = { needShippingFee: false, quantity: 1, subtotal: 0 };

const canBeDrawn = ({ winnerStatus }: GiveawayEntrant) => winnerStatus === 'notWinner';

/** Lets the host pick a winner, by hand or at random. At random only if some entrants have never been picked. */
export const useSelectWinner = (giveawayId: string) => {
  const showRef = useGiveawayShowRef();
  const navBack = useNavBack();
  const { actions } = useShowCaseContext();
  const picker = useRandomSelectorModalController();
  const { giveawayServiceHelper } = useServiceFactory();
  const hasLot = useWiredAllGiveawayEntries(giveawayId).some(canBeDrawn);

  const sendGiveawayToEntry = async (winnerId: string) => {
    if (showRef)
      await giveawayServiceHelper.assignGiveawayWinner(showRef, giveawayId, { ...asPrize, winnerId });
  };
  const byHand = useOnPromise(async ({ userId }: GiveawayEntrant) => {
    AnalyticEvents.default.giveawayWinnerSelectFlowSpecifiedWinner();
    await sendGiveawayToEntry(userId);
    navBack();
  });
  const byLot = useOnPromise(async () => {
    if (!actions.current || !showRef) return;
    AnalyticEvents.default.giveawayWinnerSelectFlowStartSelectRandomWinner();
    actions.current.finish();
    const entries = giveawayServiceHelper.getGiveawayEntries(showRef, giveawayId);
    // From the server, as the local cache may hold only the entrants that earlier pages have loaded.
    const { docs } = await firstValueFrom(entries(undefined, { source: 'server' }));
    const drawn = await picker.randomSelectUsers(
      docs.filter(canBeDrawn).map(({ userId, userProfile }) => ({ ...userProfile, id: userId })),
    );
    await picker.showRandomSelectedUser(drawn);
    // If this fails, an alert tells the host: all viewers have already seen the winner.
    await sendGiveawayToEntry(drawn.id);
  });
  return {
    onPressEntry: (entry: GiveawayEntrant) => {
      if (!byHand.loading) void byHand.onPromise(entry);
    },
    onPressSelectRandom: hasLot ? () => void byLot.onPromise() : undefined,
  };
};
