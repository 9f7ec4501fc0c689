import { useStore } from '@/appComponents/currentShow/useStore';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { useCurrentUserPrivateProfile } from '@/services/session/useCurrentUserPrivateProfile';

/** The signed-in seller's store, and the properties that identify it in analytics events. */
export const useOwnStore = () => {
  const sellerId = useCurrentUserId() ?? '';
  const store = useStore(sellerId || undefined);
  return {
    store,
    seller: { sellerId, sellerName: store?.name ?? '' },
    isOnboarding: useCurrentUserPrivateProfile()?.sellerOnboardingCompleted !== true,
  };
};
