import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { loginWithFacebook } from './loginWithFacebook';
import { useThirdPartySignIn } from './useThirdPartySignIn';

export const useFacebookSignIn = () =>
  useThirdPartySignIn('facebook', () =>
    loginWithFacebook({
      onLoginBegin: (providerId, linkId) =>
        AnalyticEvents.default.newOnboardingLoginStarted({ scene: 'facebook', providerId, linkId }),
    }),
  );
