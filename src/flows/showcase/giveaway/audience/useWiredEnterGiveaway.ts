import { usePresentLogin } from '@/appComponents/login/usePresentLogin';
import { useGiveawayShowRef } from '@/flows/showcase/giveaway/data/useGiveawayShowRef';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { currentUserId } from '@/services/session/currentUserId';

/** Returns a function that enters the giveaway. Visitors sign in first; if they cancel, it throws a `CancelError`. */
export const useWiredEnterGiveaway = (giveawayId: string) => {
  const showRef = useGiveawayShowRef();
  const presentLogin = usePresentLogin();
  const { giveawayServiceHelper } = useServiceFactory();
  return async () => {
    if (!currentUserId()) await presentLogin();
    if (showRef) await giveawayServiceHelper.enterGiveaway(showRef, giveawayId);
  };
};
