import { map } from 'rxjs';
import { CategorizedResourceType } from '@/domain/enums/users';
import type { CategorizedResource } from '@/domain/profile/CategorizedResource';
import { cloud, collectionDataWithId } from '@/services/cloud';
import { sortedCategories } from './sortedCategories';

/** The query for a store's categories. There is one document for each. */
export const storeCategorizedResourcesQuery = (storeId: string, limit?: number) => {
  const chosen = cloud
    .firestore()
    .collection<CategorizedResource>('categorizedResources')
    .where('resourceType', '==', CategorizedResourceType.Store)
    .where('storeId', '==', storeId);
  return limit ? chosen.limit(limit) : chosen;
};

export const storeCategories$ = (storeId: string) =>
  collectionDataWithId(storeCategorizedResourcesQuery(storeId)).pipe(map(sortedCategories));
