import { useEffect } from 'react';
import { isSeller } from '@/domain/profile/isSeller';
import { setIsCurrentUserSeller } from '@/services/linking/isCurrentUserSeller';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';

/** Keeps the URL of the user's own tab up to date: it says whether the tab is a storefront. */
export const useNameOwnTab = () => {
  const profile = useCurrentUserProfile();
  const sells = !!profile && isSeller(profile);
  useEffect(() => setIsCurrentUserSeller(sells), [sells]);
};
