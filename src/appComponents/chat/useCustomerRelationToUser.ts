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
    const questions = [isCustomer(me, targetUserId), isCustomer(targetUserId, me)];
    const answers = await Promise.allSettled(questions);
    // One yes is enough, even if the other request failed.
    if (answers.some((answer) => answer.status === 'fulfilled' && answer.value)) return true;
    await Promise.all(questions);
    return false;
  };
};
