import type { Documents } from '@backend/market';
import { badRequest, refuse } from '@backend/rest/refusal';
import { CategorizedResourceType } from '@/domain/enums/users';
import { isId } from '@/wire/paths';
import { Timestamp } from '@/wire/values';

const ownerFields = { [CategorizedResourceType.User]: 'userId', [CategorizedResourceType.Store]: 'storeId' };
type Chooser = keyof typeof ownerFields;

/** The documents that tie a user or a store to its categories. */
export const chosenCategories = (documents: Documents, resourceType: Chooser, owner: string) =>
  documents.list('categorizedResources', {
    where: [
      ['resourceType', '==', resourceType],
      [ownerFields[resourceType], '==', owner],
    ],
  });

/** Replaces the categories of a user or a store, and keeps their order. */
export const chooseCategories = (
  documents: Documents,
  resourceType: Chooser,
  owner: string,
  categoryIds: string[],
) => {
  const chosen = categoryIds.map((id) => {
    const category = isId(id) ? documents.get(`categories/${id}`) : undefined;
    return category
      ? { ...category, id }
      : refuse('INVALID_ARGUMENT', 'There is no such category.', badRequest('categoryIds'));
  });
  for (const { id } of chosenCategories(documents, resourceType, owner))
    documents.delete(`categorizedResources/${id}`);
  chosen.forEach((category, place) => {
    // The path contains the type because a store has its seller's id, and both may choose the same category.
    documents.set(`categorizedResources/${resourceType}-${owner}-${category.id}`, {
      resourceType,
      [ownerFields[resourceType]]: owner,
      categoryId: category.id,
      category,
      sequenceNo: place + 1,
      sort: place + 1,
      createdAt: Timestamp.now(),
    });
  });
};
