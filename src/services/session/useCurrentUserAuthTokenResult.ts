import { useObservable } from '@/services/observables/useObservable';
import { currentUserTokenResult$ } from './currentUserTokenResult$';

export const useCurrentUserAuthTokenResult = () =>
  useObservable(currentUserTokenResult$, 'current-user-auth-token-result');
