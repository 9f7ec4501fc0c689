import { useMemo } from 'react';
import type { Store } from '@/domain/show/Store';
import { cloud, createObservableQuery } from '@/services/cloud';
import { usePagination } from '@/services/paging/usePagination';

interface FeaturedStore {
  position: number;
  userId: string;
  /** A copy of the store, as it was when it was featured. */
  store: Store;
}

const featuredStores = () =>
  createObservableQuery(
    cloud.firestore().collection<FeaturedStore>('featuredStores').orderBy('position', 'asc'),
  );

export const useFeaturedStores = () => usePagination(useMemo(featuredStores, []), { pageSize: 10 });
