import { storeCategories$ } from '@/appComponents/storeStats/storeCategories$';
import { isArrayEqual } from '@/domain/basics/isArrayEqual';
import type { ChosenCategory } from '@/domain/profile/ChosenCategory';
import { useOwnStoreCategories } from '@/flows/seller-application/categories/useOwnStoreCategories';
import { useStoreSetUpNavigation } from '@/flows/seller-application/StoreSetUpParamList';
import { useOwnStore } from '@/flows/seller-application/useOwnStore';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { untilEmitted } from '@/services/async/untilEmitted';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useCurrentUserReadonlyProfile } from '@/services/session/useCurrentUserReadonlyProfile';

/** The store's categories. Each change is saved immediately, not together with the form. */
export const useEditStoreCategories = () => {
  const { storeService, categoriesService } = useServiceFactory();
  const navigation = useStoreSetUpNavigation();
  const { seller, isOnboarding } = useOwnStore();
  const { sellerId } = seller;
  const categories = useOwnStoreCategories();
  const isFirstChoice =
    useCurrentUserReadonlyProfile()?.sellerCategoryConfirmed !== true && !categories.length;
  const onSave = async (chosen: readonly ChosenCategory[], close: () => void) => {
    if (!sellerId) return;
    const request = { categoryIds: chosen.map(({ id }) => id) };
    if (isFirstChoice)
      await storeService.storeApiControllerConfirmCategory({ sellerId, confirmCategoryRequest: request });
    else await storeService.storeApiControllerUpdateCategory({ sellerId, updateCategoryRequest: request });
    await untilEmitted(storeCategories$(sellerId), (stored) =>
      isArrayEqual(
        stored.map(({ categoryId }) => categoryId),
        request.categoryIds,
      ),
    );
    if (isOnboarding) AnalyticEvents.default.sellerOnboardingCategoriesSelected(seller);
    close();
  };
  return {
    categories,
    onAdd: () => navigation.push('_storeCategorySettings', { onSave }),
    onRemove: ({ id }: ChosenCategory) =>
      categoriesService.categoriesApiControllerRemoveStoreCategorizedResource({
        categoryId: id,
        resourceId: sellerId,
      }),
  };
};
