import type { PropsWithChildren } from 'react';
import { useClearGuestUser } from './useClearGuestUser';

/** Signs out a guest who closed the app while buying, or who hasn't used it for a while. */
export const EnsureGuestUserCleared = ({ children }: PropsWithChildren) => {
  useClearGuestUser();
  return children;
};
