import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/** Blocks a user from all shows of the seller. */
export const useBlockUserAction = ({
  sellerId,
  targetUserId,
}: {
  sellerId: string;
  targetUserId: string;
}) => {
  const { storeService } = useServiceFactory();
  return usePersistFn(async () => {
    await storeService.storeApiControllerAddUserToBlockList({ sellerId, userId: targetUserId });
    AnalyticEvents.default.commentsActionMenuActionTaken({ type: 'block_user' });
    return true;
  });
};
