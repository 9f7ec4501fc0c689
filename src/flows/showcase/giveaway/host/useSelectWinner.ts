import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { useNavBack } from '@/components/navigation/useNavBack';
import type { GiveawayEntrant } from '@/domain/giveaway/GiveawayEntrant';
import { useWiredAllGiveawayEntries } from '@/flows/showcase/giveaway/data/entrantHooks';
import { useGiveawayShowRef } from '@/flows/showcase/giveaway/data/useGiveawayShowRef';
import { useRandomSelectorModalController } from '@/flows/showcase/randomPicker/RandomSelectorModalContext';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/** One piece, for nothing, and the host pays its way. */
const asPrize = { needShippingFee: false, quantity: 1, subtotal: 0 };

/** The host's two ways to a winner. There is no lot while everybody has been picked before. */
export const useSelectWinner = (giveawayId: string) => {
  const showRef = useGiveawayShowRef();
  const navBack = useNavBack();
  const { actions } = useShowCaseContext();
  const picker = useRandomSelectorModalController();
  const { giveawayServiceHelper } = useServiceFactory();
  const pool = useWiredAllGiveawayEntries(giveawayId).filter(
    ({ winnerStatus }) => winnerStatus === 'notWinner',
  );

  const sendGiveawayToEntry = async (winnerId: string) => {
    if (showRef)
      await giveawayServiceHelper.assignGiveawayWinner(showRef, giveawayId, { ...asPrize, winnerId });
  };
  const pickByHand = async ({ userId }: GiveawayEntrant) => {
    AnalyticEvents.default.giveawayWinnerSelectFlowSpecifiedWinner();
    await sendGiveawayToEntry(userId);
    navBack();
  };
  const pickByLot = async () => {
    if (!actions.current) return;
    AnalyticEvents.default.giveawayWinnerSelectFlowStartSelectRandomWinner();
    actions.current.finish();
    const drawn = await picker.randomSelectUsers(
      pool.map(({ userId, userProfile }) => ({ ...userProfile, id: userId })),
    );
    await picker.showRandomSelectedUser(drawn);
    await sendGiveawayToEntry(drawn.id);
  };
  return {
    onPressEntry: (entry: GiveawayEntrant) => pickByHand(entry).catch(onErrorAlert),
    // Every window has announced the winner by the time that this can fail.
    onPressSelectRandom: pool.length ? () => pickByLot().catch(onErrorAlert) : undefined,
  };
};
