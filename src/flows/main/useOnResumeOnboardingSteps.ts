import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useIsLoginPresentationSuppressed } from '@/appComponents/login/useIsLoginPresentationSuppressed';
import { OnboardingStateManager } from '@/appComponents/onboarding/OnboardingStateManager';
import { useOnboardingPresenter } from '@/appComponents/onboarding/presenter/useOnboardingPresenter';
import { useSellerOnboardingContext } from '@/appComponents/sellerOnboarding/SellerOnboardingContext';
import { isSellerProfile } from '@/domain/profile/isSellerProfile';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { currentUserId } from '@/services/session/currentUserId';
import { isCurrentUserAnonymous } from '@/services/session/isCurrentUserAnonymous';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { useNeedGuestOnboarding } from './useNeedGuestOnboarding';

/** In ms. Lets the user look at the page first. */
const DELAY = 3000;

/** After a delay on the main page, asks once for missing profile data. Returns a function that asks immediately. */
export const useOnResumeOnboardingSteps = () => {
  const { present } = useOnboardingPresenter(useNeedGuestOnboarding() ? 'guest-signup' : 'app-open');
  const isSuppressed = useIsLoginPresentationSuppressed();
  const isInFront = useIsFocused();
  // The checklist of new sellers asks for the same data: the two must not both open.
  const { isKnownDone } = useSellerOnboardingContext();
  const profile = useCurrentUserProfile();
  const isLeftToCheckList = !!profile && isSellerProfile(profile) && !isKnownDone;
  const hasFired = useRef(false);
  const [isReady, setIsReady] = useState(false);
  const presentNow = usePersistFn(async () => {
    const uid = currentUserId();
    if (uid) await present(uid).catch(onErrorIgnore);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new `present` is for another scene with steps of its own
  useEffect(() => {
    if (isReady || isSuppressed || !currentUserId()) return;
    let isCurrent = true;
    const wait = () => {
      if (isCurrent) setIsReady(true);
    };
    isCurrentUserAnonymous().then(
      (isAnonymous) => isAnonymous || OnboardingStateManager.shared.ready(wait),
      onErrorIgnore,
    );
    return () => {
      isCurrent = false;
    };
  }, [isReady, isSuppressed, present]);

  // Don't ask over another page: the delay starts again when the user is back on the main page.
  useEffect(() => {
    if (!isReady || isSuppressed || !isInFront || isLeftToCheckList || hasFired.current) return;
    const timer = setTimeout(() => {
      hasFired.current = true;
      void presentNow();
    }, DELAY);
    return () => clearTimeout(timer);
  }, [isReady, isSuppressed, isInFront, isLeftToCheckList, presentNow]);
  return presentNow;
};
