import { badRequest, refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import { CategorizedResourceType } from '@/domain/enums/users';
import { isId } from '@/wire/paths';
import { Timestamp } from '@/wire/values';

export const userCategoryHandlers: Handlers = {
  userApiControllerUpdateCategory: ({ params, me, market: { documents } }) => {
    const { uid } = requireUser(me, params.userId);
    const chosen = params.updateCategoryRequest.categoryIds.map((id) => {
      const category = isId(id) ? documents.get(`categories/${id}`) : undefined;
      return category
        ? { ...category, id }
        : refuse('INVALID_ARGUMENT', 'There is no such category.', badRequest('categoryIds'));
    });
    const before = documents.list('categorizedResources', {
      where: [
        ['resourceType', '==', CategorizedResourceType.User],
        ['userId', '==', uid],
      ],
    });
    for (const { id } of before) documents.delete(`categorizedResources/${id}`);
    chosen.forEach((category, place) => {
      documents.set(`categorizedResources/${uid}-${category.id}`, {
        resourceType: CategorizedResourceType.User,
        userId: uid,
        categoryId: category.id,
        category,
        sequenceNo: place + 1,
        sort: place + 1,
        createdAt: Timestamp.now(),
      });
    });
  },
};
