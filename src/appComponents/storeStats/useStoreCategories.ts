import { of } from 'rxjs';
import { isSeller } from '@/domain/profile/isSeller';
import type { Profile } from '@/domain/profile/Profile';
import { useObservable } from '@/services/observables/useObservable';
import { storeCategories$ } from './storeCategories$';

/** The categories of a seller's store; empty for users who don't sell. Suspends until they have loaded. */
export const useStoreCategories = (storeId: string | undefined, profile: Profile | null | undefined) => {
  const enabled = Boolean(storeId && profile && isSeller(profile));
  return useObservable(
    () => (enabled && storeId ? storeCategories$(storeId) : of([])),
    `stores/${storeId}-${enabled}/categories`,
  );
};
