import { usePersistFn } from '@/services/async/usePersistFn';
import type { LoginOptions } from './LoginOptions';
import { useEnsureLogin } from './useEnsureLogin';

/** The action as a press handler that signs a visitor in first. */
export const useWithLogin = (action: () => unknown, options?: LoginOptions) => {
  const ensureLogin = useEnsureLogin();
  return usePersistFn(() => ensureLogin(action, options));
};
