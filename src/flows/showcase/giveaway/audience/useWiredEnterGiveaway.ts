import { usePresentLogin } from '@/appComponents/login/usePresentLogin';
import { useGiveawayShowRef } from '@/flows/showcase/giveaway/data/useGiveawayShowRef';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { currentUserId } from '@/services/session/currentUserId';

/** Signs a visitor in first, and fails with a `CancelError` where the visitor backs out. */
export const useWiredEnterGiveaway = (giveawayItemId: string) => {
  const showRef = useGiveawayShowRef();
  const presentLogin = usePresentLogin();
  const { liveStreamGiveawayService, upcomingShowGiveawayService } = useServiceFactory();
  return async () => {
    if (!currentUserId()) await presentLogin();
    if (showRef?.type === 'liveShow')
      await liveStreamGiveawayService.liveStreamGiveawayItemApiControllerCreateGiveawayEntrant({
        ...showRef,
        giveawayItemId,
      });
    if (showRef?.type === 'upcomingShow')
      await upcomingShowGiveawayService.upcomingShowGiveawayItemApiControllerCreateGiveawayEntrant({
        ...showRef,
        giveawayItemId,
      });
  };
};
