import type { PropsWithChildren } from 'react';
import { useClearGuestUser } from './useClearGuestUser';

/** A guest's account lasts for one visit to a product: whoever closed the app on that page starts without it. */
export const EnsureGuestUserCleared = ({ children }: PropsWithChildren) => {
  useClearGuestUser();
  return children;
};
