import { of } from 'rxjs';
import { isSeller } from '@/domain/profile/isSeller';
import type { Profile } from '@/domain/profile/Profile';
import { useObservable } from '@/services/observables/useObservable';
import { storeCategories$ } from './storeCategories$';

/** What a seller's store is about; nothing for others. Waits for the first answer. */
export const useStoreCategories = (storeId: string | undefined, profile: Profile | null | undefined) => {
  const enabled = Boolean(storeId && profile && isSeller(profile));
  return useObservable(
    () => (enabled && storeId ? storeCategories$(storeId) : of([])),
    `stores/${storeId}-${enabled}/categories`,
  );
};
