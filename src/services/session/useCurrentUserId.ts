import { useObservable } from '@/services/observables/useObservable';
import { currentUserId$ } from './currentUserId$';

export const useCurrentUserId = () => useObservable(currentUserId$, 'current-user-id');
