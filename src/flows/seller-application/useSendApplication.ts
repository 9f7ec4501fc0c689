import type { CreateAppSellerApplicationRequestV3 } from '@/api/models/users';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { sendOnce } from '@/services/rest/sendOnce';
import { requireUserId } from '@/services/session/requireUserId';

/** Hands the application in. The server takes one, so that a try without an answer would have the next one refused. */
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
