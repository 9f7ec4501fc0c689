import { useObservable } from '@/services/observables/useObservable';
import { currentUserProfile$ } from './currentUserProfile$';

export const useCurrentUserProfile = () =>
  useObservable(currentUserProfile$, 'app-auth-current-user-profile');
