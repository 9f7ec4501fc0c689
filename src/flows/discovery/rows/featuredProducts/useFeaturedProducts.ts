import { useEffect, useRef } from 'react';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { REFRESH_TIME } from '@/flows/discovery/rows/refreshTime';
import { sleep } from '@/services/async/sleep';
import { isDebugEnabled, makeDebug } from '@/services/debug';
import { errorMessage } from '@/services/errors/errorMessage';
import { useInfiniteList } from '@/services/paging/useInfiniteList';
import { usePageSize } from '@/services/paging/usePageSize';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import type { FeaturedProduct } from './FeaturedProduct';
import { type FeaturedProductsFilter, fetchFeaturedProducts } from './fetchFeaturedProducts';

const kFeaturedProductLimit = 10;
const WIDE_LIMIT = 15;
/** Long enough for the loading tile to be seen, in ms. */
const PAGE_DELAY = 150;

const debug = makeDebug('discovery:featured-products', isDebugEnabled('discovery'));
const { error: report } = makeDebug('discovery', true);

/** One request brings the whole list, which is then handed out page by page. */
export const useFeaturedProducts = (
  shown: FeaturedProductsFilter,
  onLoaded: (hasProducts: boolean) => void,
) => {
  const services = useServiceFactory();
  const limit = usePageSize(useResponsiveContext().isMobile ? kFeaturedProductLimit : WIDE_LIMIT);
  // Only an answer replaces it, so that neither a failure nor a refresh leaves a page without its products.
  const all = useRef<FeaturedProduct[]>([]);
  const load = async () => {
    debug('===========loading new featured products===========');
    try {
      all.current = await fetchFeaturedProducts(services, shown);
    } catch (failure) {
      report('error load featured products: %s', errorMessage(failure));
    }
    onLoaded(all.current.length > 0);
  };
  const { data, status, fetch, fetchMore } = useInfiniteList({
    limit,
    query: async (offset) => {
      await (offset === 0 ? load() : sleep(PAGE_DELAY));
      return all.current.slice(offset, offset + limit);
    },
  });

  useEffect(() => {
    const refreshing = setInterval(() => {
      debug('refreshing featured products... ');
      void fetch();
    }, REFRESH_TIME);
    return () => clearInterval(refreshing);
  }, [fetch]);
  return { products: data, isLoading: status.isLoading, loadMore: fetchMore };
};
