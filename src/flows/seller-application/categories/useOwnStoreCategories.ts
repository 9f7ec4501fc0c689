import { useStoreCategories } from '@/appComponents/storeStats/useStoreCategories';
import { sortBy } from '@/domain/basics/sortBy';
import type { ChosenCategory } from '@/domain/profile/ChosenCategory';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';

/** The categories of the signed-in seller's store, the primary one first. */
export const useOwnStoreCategories = (): ChosenCategory[] => {
  const profile = useCurrentUserProfile();
  return sortBy(({ sort }) => sort ?? 0, useStoreCategories(profile?.id, profile)).map(
    ({ category, categoryId }) => ({
      ...category,
      id: categoryId,
    }),
  );
};
