import { chooseCategories, chosenCategories } from '@backend/handlers/accounts/chooseCategories';
import type { Documents } from '@backend/market';
import { badRequest, refuse } from '@backend/rest/refusal';
import type { Handlers } from '@backend/rest/router';
import { kSellerCategoryCountMax, kSellerCategoryCountMin } from '@/domain/constants';
import { CategorizedResourceType } from '@/domain/enums/users';
import { requireOwnStore } from './requireOwnStore';

const choose = (documents: Documents, storeId: string, categoryIds: string[]) => {
  const ids = [...new Set(categoryIds)];
  if (ids.length < kSellerCategoryCountMin || ids.length > kSellerCategoryCountMax)
    refuse(
      'INVALID_ARGUMENT',
      `A store has ${kSellerCategoryCountMin} to ${kSellerCategoryCountMax} categories.`,
      badRequest('categoryIds'),
    );
  chooseCategories(documents, CategorizedResourceType.Store, storeId, ids);
};

export const storeCategoryHandlers: Handlers = {
  storeApiControllerConfirmCategory: ({ params, me, market: { documents } }) => {
    const { sellerId, confirmCategoryRequest } = params;
    requireOwnStore(documents, me, sellerId);
    choose(documents, sellerId, confirmCategoryRequest.categoryIds);
    documents.set(`readonlyProfiles/${sellerId}`, { sellerCategoryConfirmed: true }, { merge: true });
  },

  storeApiControllerUpdateCategory: ({ params, me, market: { documents } }) => {
    const { sellerId, updateCategoryRequest } = params;
    requireOwnStore(documents, me, sellerId);
    choose(documents, sellerId, updateCategoryRequest.categoryIds);
  },

  categoriesApiControllerRemoveStoreCategorizedResource: ({ params, me, market: { documents } }) => {
    const { categoryId, resourceId } = params;
    requireOwnStore(documents, me, resourceId);
    const { id } =
      chosenCategories(documents, CategorizedResourceType.Store, resourceId).find(
        ({ data }) => data.categoryId === categoryId,
      ) ?? refuse('NOT_FOUND', 'Your store does not have this category.');
    documents.delete(`categorizedResources/${id}`);
  },
};
