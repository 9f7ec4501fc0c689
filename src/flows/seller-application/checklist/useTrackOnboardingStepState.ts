import { useEffect } from 'react';
import { sellerOnboardingDebug } from '@/appComponents/sellerOnboarding/sellerOnboardingDebug';
import type { SellerOnboardingStep } from '@/domain/sellerOnboarding/SellerOnboardingStep';
import { serverNow } from '@/services/cloud';
import { makeDebug } from '@/services/debug';
import { userPrivateProfileDoc } from '@/services/profiles/userPrivateProfileDoc';
import { useCurrentUserPrivateProfile } from '@/services/session/useCurrentUserPrivateProfile';

const report = makeDebug('seller-onboarding', true);

/** Stores in the private profile that a step is done, so that the staff can see how far new sellers get. */
export const useTrackOnboardingStepState = ({ type, valid, skipped }: SellerOnboardingStep) => {
  const { id, sellerOnboardingCompleted } = useCurrentUserPrivateProfile() ?? {};
  useEffect(() => {
    if (!id || sellerOnboardingCompleted || !valid || skipped) return;
    const state = { finished: true, finishedAt: serverNow };
    sellerOnboardingDebug('updating sellerOnboardingState.%s: %o', type, state);
    userPrivateProfileDoc(id)
      .update({ [`sellerOnboardingState.${type}`]: state })
      .catch((failure) => report.error('%s', failure));
  }, [id, sellerOnboardingCompleted, type, valid, skipped]);
};
