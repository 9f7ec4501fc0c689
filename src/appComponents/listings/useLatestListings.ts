import { map } from 'rxjs';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { useObservable } from '@/services/observables/useObservable';
import { useClientListingQuery } from './useClientListingQuery';

/**
 * The show's three newest listings; null until they have loaded. It doesn't suspend, because the constant updates of a
 * busy show would keep the Suspense waiting.
 */
export const useLatestListings = (show: CurrentShow) => {
  const { query } = useClientListingQuery(show);
  return useObservable(
    () => query((all) => all.limit(3)).pipe(map(({ docs }) => docs)),
    `show-latest-listing-${showInfo(show).identifier}`,
    null,
  );
};
