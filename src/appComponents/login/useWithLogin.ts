import { usePersistFn } from '@/services/async/usePersistFn';
import type { LoginOptions } from './LoginOptions';
import { useEnsureLogin } from './useEnsureLogin';

/** Turns an action into a press handler that asks a signed-out user to sign in first. */
export const useWithLogin = (action: () => unknown, options?: LoginOptions) => {
  const ensureLogin = useEnsureLogin();
  return usePersistFn(() => ensureLogin(action, options));
};
