import { memo, type PropsWithChildren } from 'react';
import { OnboardingContextProvider } from '@/appComponents/onboarding/OnboardingContextProvider';
import { EnsureFirebaseInitialized } from './EnsureFirebaseInitialized';
import { EnsureFontLoaded } from './EnsureFontLoaded';
import { LaunchTrackBeginSpan, LaunchTrackEndSpan } from './launchSpans';

/** One wait after the other: nothing below shows before the last one is over. */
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
