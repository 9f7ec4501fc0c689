import { useObservable } from '@/services/observables/useObservable';
import { featureFlags } from './featureFlags';

export const useIsFacebookLoginEnabled = () =>
  useObservable(featureFlags.facebookLogin$, 'feature-flag.auth.facebook_login_enabled');
