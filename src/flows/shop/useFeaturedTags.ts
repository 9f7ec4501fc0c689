import { useEffect } from 'react';
import type { FeaturedTagRow } from '@/api/models/search';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import AppStorage, { Key } from '@/services/storage/AppStorage';

const featuredTags$ = AppStorage.behaviorSubject$<FeaturedTagRow[]>(Key.ShopFeaturedTags);
const none: FeaturedTagRow[] = [];

/** Returns the stored tags of the last visit until the current ones have loaded. */
export const useFeaturedTags = () => {
  const { searchService } = useServiceFactory();
  useEffect(() => {
    searchService
      .searchApiControllerSearchFeaturedTags({ pageNo: 1, pageSize: 100 })
      .then(({ data }) => featuredTags$.next(data.rows))
      .catch(onErrorIgnore);
  }, [searchService]);
  return useBehaviorSubject(featuredTags$)[0] ?? none;
};
