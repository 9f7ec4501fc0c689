import { collectionDataWithId } from '@/services/cloud';
import { userCategorizedResourcesQuery } from '@/services/profiles/userCategorizedResourcesQuery';
import { skipForUnauthenticatedUsers } from './skipForUnauthenticatedUsers';

export const currentUserCategories$ = skipForUnauthenticatedUsers(
  (uid) => collectionDataWithId(userCategorizedResourcesQuery(uid)),
  [],
);
