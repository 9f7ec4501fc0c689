import { useAppContext } from '@/appComponents/AppContext';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { useBuyerStatsFromStore } from './useBuyerStatsFromStore';

/** Whether one of the signed-in user and the other has bought from the other, or watched the other's show. */
export const useCustomerRelationToUser = (targetUserId: string | undefined) => {
  const currentUserId = useCurrentUserId();
  const [asBuyer] = useBuyerStatsFromStore(currentUserId, targetUserId);
  const [asSeller] = useBuyerStatsFromStore(targetUserId, currentUserId);
  const [show] = useBehaviorSubject(useAppContext().currentShow$);
  const isWatching = show?.type === 'liveShow' && show.liveStream.primary?.userId === targetUserId;
  return isWatching || [asBuyer, asSeller].some((stats) => Boolean(stats?.orders || stats?.viewedShows));
};
