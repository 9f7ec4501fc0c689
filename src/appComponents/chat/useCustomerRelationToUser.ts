import { useAppContext } from '@/appComponents/AppContext';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { currentUserId } from '@/services/session/currentUserId';

/**
 * Returns a function that checks whether the signed-in user is a customer of the other user, or the other way round. A
 * customer has bought something from the seller or watched one of their shows.
 */
export const useCustomerRelationToUser = (targetUserId: string) => {
  const { searchService } = useServiceFactory();
  const { currentShow$ } = useAppContext();

  const isCustomer = async (buyerId: string, storeId: string) => {
    const stats = await searchService.searchApiControllerGetBuyerStatsForGivenStore({ storeId, buyerId });
    return Boolean(stats.orders || stats.viewedShows);
  };
  return async () => {
    const show = currentShow$.value;
    if (show?.type === 'liveShow' && show.liveStream.primary?.userId === targetUserId) return true;
    const me = currentUserId();
    if (!me) return false;
    const requests = [isCustomer(me, targetUserId), isCustomer(targetUserId, me)];
    const results = await Promise.allSettled(requests);
    // One yes is enough, even if the other request failed.
    if (results.some((result) => result.status === 'fulfilled' && result.value)) return true;
    await Promise.all(requests);
    return false;
  };
};
