import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { signInWithApple } from './signInWithApple';
import { useThirdPartySignIn } from './useThirdPartySignIn';

export const useAppleSignIn = () =>
  useThirdPartySignIn('apple', () =>
    signInWithApple({
      onLoginBegin: (providerId, linkId) =>
        AnalyticEvents.default.newOnboardingLoginStarted({ scene: 'apple', providerId, linkId }),
    }),
  );
