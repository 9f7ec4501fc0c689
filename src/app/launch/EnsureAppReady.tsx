import { memo, type PropsWithChildren } from 'react';
import { OnboardingContextProvider } from '@/appComponents/onboarding/OnboardingContextProvider';
import { EnsureFirebaseInitialized } from './EnsureFirebaseInitialized';
import { EnsureFontLoaded } from './EnsureFontLoaded';
import { LaunchTrackBeginSpan, LaunchTrackEndSpan } from './launchSpans';

/** Waits for the fonts, the auth state and the onboarding state, one after the other, before it shows the children. */
export const EnsureAppReady = memo(({ children }: PropsWithChildren) => (
  <EnsureFontLoaded>
    <EnsureFirebaseInitialized>
      <LaunchTrackBeginSpan name="onboarding-context">
        <OnboardingContextProvider>
          <LaunchTrackEndSpan name="onboarding-context">{children}</LaunchTrackEndSpan>
        </OnboardingContextProvider>
      </LaunchTrackBeginSpan>
    </EnsureFirebaseInitialized>
  </EnsureFontLoaded>
));
