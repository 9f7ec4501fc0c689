import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import { CategorizedResourceType } from '@/domain/enums/users';
import { chooseCategories } from './chooseCategories';

export const userCategoryHandlers: Handlers = {
  userApiControllerUpdateCategory: ({ params, me, market: { documents } }) => {
    const { uid } = requireUser(me, params.userId);
    chooseCategories(documents, CategorizedResourceType.User, uid, params.updateCategoryRequest.categoryIds);
  },
};
