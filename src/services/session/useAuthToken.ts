import { useObservable } from '@/services/observables/useObservable';
import { authToken$, refreshAuthToken } from './authToken$';

const refresh = async () => (await refreshAuthToken())?.token;

/** The signed-in user's ID token, and a function that gets a fresh one. */
export const useAuthToken = () =>
  [useObservable(authToken$, 'current-user-auth-token', null) ?? undefined, refresh] as const;
