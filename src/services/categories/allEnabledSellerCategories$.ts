import { map } from 'rxjs';
import type { Category } from '@/domain/profile/Category';
import { cloud, collectionDataWithId } from '@/services/cloud';

export const allEnabledSellerCategories$ = () =>
  collectionDataWithId(cloud.firestore().collection<Omit<Category, 'id'>>('categories')).pipe(
    map((categories): Category[] =>
      categories.filter(({ enabled }) => enabled).sort((a, b) => (a.sort ?? 0) - (b.sort ?? 0)),
    ),
  );
