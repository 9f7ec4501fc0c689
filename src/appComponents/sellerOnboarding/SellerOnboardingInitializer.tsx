import { Suspense } from 'react';
import { useIsSellerApplicationFlowActive } from '@/appComponents/sellerApplication/isSellerApplicationFlowActive$';
import { withErrorBoundary } from '@/components/errors/withErrorBoundary';
import { lazy } from '@/components/navigation/lazy';
import { isSellerProfile } from '@/domain/profile/isSellerProfile';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';

/** Loaded for sellers only. An error in it doesn't take down the app. */
const CheckListWatcher = withErrorBoundary(lazy(() => import('./CheckListWatcher')));

const ForSellers = () => {
  const profile = useCurrentUserProfile();
  const isApplying = useIsSellerApplicationFlowActive();
  if (!profile || !isSellerProfile(profile) || isApplying) return null;
  return (
    <Suspense key={profile.id}>
      <CheckListWatcher profile={profile} />
    </Suspense>
  );
};

/** Enables `SellerOnboardingContext` while the signed-in seller has the checklist to do. */
export const SellerOnboardingInitializer = () => (
  <Suspense>
    <ForSellers />
  </Suspense>
);
