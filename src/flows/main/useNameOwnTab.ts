import { useEffect } from 'react';
import { isSeller } from '@/domain/profile/isSeller';
import { setIsCurrentUserSeller } from '@/services/linking/isCurrentUserSeller';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';

/** The address of the person's own tab says whether it is a storefront. */
export const useNameOwnTab = () => {
  const profile = useCurrentUserProfile();
  const sells = !!profile && isSeller(profile);
  useEffect(() => setIsCurrentUserSeller(sells), [sells]);
};
