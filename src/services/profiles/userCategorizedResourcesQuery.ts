import { CategorizedResourceType } from '@/domain/enums/users';
import type { CategorizedResource } from '@/domain/profile/CategorizedResource';
import { cloud } from '@/services/cloud';

/** The categories that a user is interested in. */
export const userCategorizedResourcesQuery = (uid: string, limit?: number) => {
  const query = cloud
    .firestore()
    .collection<CategorizedResource>('categorizedResources')
    .where('resourceType', '==', CategorizedResourceType.User)
    .where('userId', '==', uid);
  return limit === undefined ? query : query.limit(limit);
};
