import { useEffect } from 'react';
import { filter, firstValueFrom } from 'rxjs';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import type { ServiceFactory } from '@/services/registry/serviceFactory';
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

const refresh = async (services: ServiceFactory, provider?: string) => {
  const fetchCategories =
    provider === 'category-rows' ? kTopCategoriesProviderFromCategoryRows : kDefaultTopCategoriesProvider;
  const fetched = await fetchCategories(services);
  const stored = await firstValueFrom(topCategories$.pipe(filter((items) => items !== undefined)));
  if (!stored || !hasSameCategories(stored, fetched)) topCategories$.next(fetched);
};

/** Returns the stored categories of the last visit until the current ones have loaded. */
export const useDiscoveryTopCategories = ({ provider }: { provider?: 'category-rows' } = {}) => {
  const services = useServiceFactory();
  useEffect(() => {
    refresh(services, provider).catch(onErrorIgnore);
  }, [services, provider]);
  return useBehaviorSubject(topCategories$)[0] ?? none;
};
