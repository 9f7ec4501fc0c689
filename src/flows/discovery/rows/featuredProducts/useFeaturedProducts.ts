import { useEffect, useState } from 'react';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useRowCatchUp } from '@/flows/discovery/rows/useRowCatchUp';
import { sleep } from '@/services/async/sleep';
import { useFetch } from '@/services/async/useFetch';
import { usePersistFn } from '@/services/async/usePersistFn';
import { makeDebug } from '@/services/debug';
import { errorMessage } from '@/services/errors/errorMessage';
import { usePageSize } from '@/services/paging/usePageSize';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { isTemporary } from '@/services/rest/isTemporary';
import type { FeaturedProduct } from './FeaturedProduct';
import { type FeaturedProductsFilter, fetchFeaturedProducts } from './fetchFeaturedProducts';

const kFeaturedProductLimit = 10;
const WIDE_LIMIT = 15;
/** Delay before the next page appears, in ms, so that the loading tile is seen. */
const PAGE_DELAY = 150;

const { error: report } = makeDebug('discovery', true);
const none: FeaturedProduct[] = [];

/** Loads the whole list with one request, and returns more of it with each `loadMore`. */
export const useFeaturedProducts = (
  shown: FeaturedProductsFilter,
  onLoaded: (hasProducts: boolean) => void,
) => {
  const services = useServiceFactory();
  const limit = usePageSize(useResponsiveContext().isMobile ? kFeaturedProductLimit : WIDE_LIMIT);
  const load = usePersistFn(async () => {
    try {
      return await fetchFeaturedProducts(services, shown);
    } catch (failure) {
      report('error load featured products: %s', errorMessage(failure));
      throw failure;
    }
  });
  const [{ status, result: all = none, error }, loadAgain] = useFetch(load);
  const hasFailed = status === 'error' && isTemporary(error);
  useRowCatchUp(loadAgain, hasFailed);
  useEffect(() => {
    if (status !== 'loading' && !hasFailed) onLoaded(all.length > 0);
  }, [status, hasFailed, all, onLoaded]);

  const [count, setCount] = useState(limit);
  const [isLoadingMore, setIsLoadingMore] = useState(false);
  const loadMore = usePersistFn(async () => {
    if (isLoadingMore || count >= all.length) return;
    setIsLoadingMore(true);
    await sleep(PAGE_DELAY);
    setCount(count + limit);
    setIsLoadingMore(false);
  });
  return { products: all.slice(0, count), isLoadingMore, loadMore };
};
