import { useObservable } from '@/services/observables/useObservable';
import { myBlockedUsers$ } from './myBlockedUsers$';

export const useMyBlockedUsers = () => useObservable(myBlockedUsers$, 'my-blocked-users');
