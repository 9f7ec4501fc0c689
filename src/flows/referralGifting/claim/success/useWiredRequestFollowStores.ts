import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import { useAnalyticFollowCallbacks } from '@/appComponents/follow/useAnalyticFollowCallbacks';
import type { Profile } from '@/domain/profile/Profile';
import { usePersistFn } from '@/services/async/usePersistFn';

/** Follows all sellers in parallel. If one request fails, the others still go through. */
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
