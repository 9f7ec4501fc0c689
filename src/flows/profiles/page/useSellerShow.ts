import { useMemo } from 'react';
import { isSellerProfile } from '@/domain/profile/isSellerProfile';
import type { Profile } from '@/domain/profile/Profile';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { Store } from '@/domain/show/Store';

interface SellerPage {
  profile: Profile;
  store?: Store;
  sourceShow?: CurrentShow;
}

/** The seller's page as a `CurrentShow`, because its products are bought as in a show. Undefined for a buyer. */
export const useSellerShow = ({ profile, store, sourceShow }: SellerPage) =>
  useMemo(
    () =>
      store && isSellerProfile(profile)
        ? CurrentShow.Seller.create(profile, store, { scene: 'seller-profile', sourceShow })
        : undefined,
    [profile, store, sourceShow],
  );
