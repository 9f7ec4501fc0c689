/*
 * Starts the presenter of onboarding posts 1.5 seconds after mounting, and only for a signed-in
 * seller. The timer takes over a waiting notification's post id and stores it in state, which
 * makes the lazily loaded presenter render. Errors stay within the boundary around it all.
 */
import { Suspense, useEffect, useState } from 'react';
import { ErrorFallback } from '@/components/errors/ErrorFallback';
import { withErrorBoundary } from '@/components/errors/withErrorBoundary';
import { lazy } from '@/components/navigation/lazy';
import { isSeller } from '@/domain/profile/isSeller';
import { appEnvironment } from '@/services/environment';
import { ObservableResourceHolderProvider } from '@/services/observables/ObservableResourceHolderProvider';
import { continuousOnboardingNotification$ } from '@/services/onboardingPosts/continuousOnboardingNotification$';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';

const ContinuousOnboardingPresenter = lazy(() => import('./presenter/ContinuousOnboardingPresenter'));

const START_MS = 1500;

/**
 * The key ties the resource holder to one account: another profile id remounts everything beneath
 * it, so no state is carried over.
 */
const ForSeller = ({ initialPostId }: { initialPostId?: string }) => {
  const profile = useCurrentUserProfile();
  if (!profile || !isSeller(profile)) return null;
  return (
    <ObservableResourceHolderProvider key={profile.id} namespace="continuous-onboarding">
      <ContinuousOnboardingPresenter sellerId={profile.id} initialPostId={initialPostId} />
    </ObservableResourceHolderProvider>
  );
};

/** Starts a little later than the app. If a push notification has launched the app, its post comes first. */
const WiredContinuousOnboardingPresenter = () => {
  // Undefined means "not yet". Once the timer has fired it is an object, even if no notification
  // was waiting.
  const [start, setStart] = useState<{ initialPostId?: string }>();
  useEffect(() => {
    const timer = setTimeout(() => {
      // The id must be read before the next line empties the subject, which keeps the same
      // notification from being handled again.
      setStart({ initialPostId: continuousOnboardingNotification$.value?.id });
      continuousOnboardingNotification$.next(undefined);
    }, START_MS);
    return () => clearTimeout(timer);
  }, []);
  return <Suspense>{start && <ForSeller {...start} />}</Suspense>;
};

/**
 * In production a failure shows nothing in place of the posts; elsewhere it shows the error.
 */
export const ContinuousOnboardingPresenterWithErrorBoundary = withErrorBoundary(
  WiredContinuousOnboardingPresenter,
  { fallback: appEnvironment.isProd ? undefined : ErrorFallback },
);
