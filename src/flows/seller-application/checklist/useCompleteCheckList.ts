import { useConfirmSteps } from '@/flows/seller-application/useConfirmSteps';
import { useOwnStore } from '@/flows/seller-application/useOwnStore';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { serverNow } from '@/services/cloud';
import { makeDebug } from '@/services/debug';
import { userPrivateProfileDoc } from '@/services/profiles/userPrivateProfileDoc';
import { requireUserId } from '@/services/session/requireUserId';

const report = makeDebug('seller-onboarding', true);

/** Returns a function that stores that the seller has completed the checklist. */
export const useCompleteCheckList = () => {
  const { seller } = useOwnStore();
  const confirm = useConfirmSteps();
  return async () => {
    await confirm('businessLocationConfirmed', 'storeInfoConfirmed', 'shippingOptionsConfirmed').catch(
      (failure) => report.error('error update seller onboarding confirm status: ', failure),
    );
    await userPrivateProfileDoc(requireUserId()).update({
      sellerOnboardingCompleted: true,
      sellerOnboardingCompletedBy: 'seller',
      sellerOnboardingCompletedAt: serverNow,
    });
    AnalyticEvents.default.sellerOnboardingCompleted(seller);
  };
};
