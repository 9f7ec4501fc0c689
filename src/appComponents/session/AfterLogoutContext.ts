import { createContext } from 'react';
import { noop } from '@/domain/basics/noop';

interface AfterLogout {
  /** Nobody may look around without signing in. */
  authenticationRequired: boolean;
  /** Forgets how far the user who left had come in signing up. */
  reset(): void;
}

/** Filled by the sign-up, which knows where a person begins. */
export const AfterLogoutContext = createContext<AfterLogout>({ authenticationRequired: false, reset: noop });
