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

/** Products of a seller's page are bought from the seller, as in a show. */
export const useSellerShow = ({ profile, store, sourceShow }: SellerPage) =>
  useMemo(
    () =>
      store && isSellerProfile(profile)
        ? CurrentShow.Seller.create(profile, store, { scene: 'seller-profile', sourceShow })
        : undefined,
    [profile, store, sourceShow],
  );
