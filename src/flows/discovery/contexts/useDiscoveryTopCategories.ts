import { useEffect } from 'react';
import { filter, first, firstValueFrom, switchMap } from 'rxjs';
import { isNotNull } from '@/domain/basics/isNotNull';
import { latestResult$ } from '@/services/async/latestResult$';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import AppStorage, { Key } from '@/services/storage/AppStorage';
import {
  hasSameCategories,
  kDefaultTopCategoriesProvider,
  kTopCategoriesProviderFromCategoryRows,
  type TopCategoryItem,
} from './topCategories';

const topCategories$ = AppStorage.behaviorSubject$<TopCategoryItem[]>(Key.DiscoveryV2TopCategories);
const none: TopCategoryItem[] = [];

const store = async (fetched: TopCategoryItem[]) => {
  const stored = await firstValueFrom(topCategories$.pipe(filter((items) => items !== undefined)));
  if (!stored || !hasSameCategories(stored, fetched)) topCategories$.next(fetched);
};

/** Returns the stored categories of the last visit until the current ones have loaded. */
export const useDiscoveryTopCategories = ({ provider }: { provider?: 'category-rows' } = {}) => {
  const services = useServiceFactory();
  useEffect(() => {
    const fetchCategories =
      provider === 'category-rows' ? kTopCategoriesProviderFromCategoryRows : kDefaultTopCategoriesProvider;
    const loading = latestResult$(() => fetchCategories(services))
      .pipe(first(isNotNull), switchMap(store))
      .subscribe({ error: onErrorIgnore });
    return () => loading.unsubscribe();
  }, [services, provider]);
  return useBehaviorSubject(topCategories$)[0] ?? none;
};
