import { useCommonAPI } from '@/appComponents/commonActions/useCommonAPI';
import { useAnalyticFollowCallbacks } from '@/appComponents/follow/useAnalyticFollowCallbacks';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { getSavedShareLinkId } from '@/services/campaigns/getSavedShareLinkId';
import { userProfileDoc } from '@/services/profiles/userProfileDoc';

const report = async (storeId: string) => {
  const linkId = await getSavedShareLinkId();
  AnalyticEvents.default.onboardingSignupStoresFollowed({ storeId, linkId });
};

/** Follows several stores at once. If one fails, the others stay followed. */
export const useFollowStores = () => {
  const follow = useCommonAPI().useFollowFn();
  const analytics = useAnalyticFollowCallbacks('onboarding');
  const followStore = async (storeId: string) => {
    const snapshot = await userProfileDoc(storeId).get();
    const seller = { ...snapshot.data(), id: snapshot.id };
    void report(seller.id);
    await follow(seller);
    await analytics.follow(seller);
  };
  return async (storeIds: readonly string[]) => {
    await Promise.all(storeIds.map(followStore));
  };
};
