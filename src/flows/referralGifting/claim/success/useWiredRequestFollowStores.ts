import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import { useAnalyticFollowCallbacks } from '@/appComponents/follow/useAnalyticFollowCallbacks';
import type { Profile } from '@/domain/profile/Profile';
import { usePersistFn } from '@/services/async/usePersistFn';

/** Follows sellers side by side. One that fails holds up no other. */
export const useWiredRequestFollowStores = () => {
  const api = useCommonAPI();
  const follow = api.useFollowFn();
  const analytics = useAnalyticFollowCallbacks('referral_gifting');
  return usePersistFn(async (sellers: Profile[]) => {
    await Promise.all(
      sellers.map(async (seller) => {
        await follow(seller);
        await analytics.follow(seller);
      }),
    );
  });
};
