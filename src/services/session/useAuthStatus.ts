import { useObservable } from '@/services/observables/useObservable';
import { authState$ } from './authState$';

export const useAuthStatus = () => useObservable(authState$, 'app-auth-user-state', null);
