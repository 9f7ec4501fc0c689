import type { CreateAppSellerApplicationRequestV3 } from '@/api/models/users';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { sendOnce } from '@/services/rest/sendOnce';
import { requireUserId } from '@/services/session/requireUserId';

/**
 * Returns a function that sends the application. The server accepts only one at a time, and would refuse a retry after
 * a lost response. So a retry first checks whether the application has arrived.
 */
export const useSendApplication = () => {
  const { appSellerApplicationService, userService } = useServiceFactory();
  return async (createAppSellerApplicationRequestV3: CreateAppSellerApplicationRequestV3) => {
    const userId = requireUserId();
    const latestStatus = async () =>
      (await userService.userApiControllerGetLatestAppSellerApplication({ userId })).data?.status ?? 'none';
    await sendOnce(`sellerApplications/${userId}`, {
      look: latestStatus,
      find: (before, now) => now !== before || undefined,
      send: async () => {
        await appSellerApplicationService.appSellerApplicationApiControllerCreateV3({
          createAppSellerApplicationRequestV3,
        });
        return true;
      },
    });
  };
};
