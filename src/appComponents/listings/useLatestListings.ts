import { map } from 'rxjs';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { useObservable } from '@/services/observables/useObservable';
import { useClientListingQuery } from './useClientListingQuery';

/** The show's newest listings, three at most; null until they are known: a busy room would keep a Suspense waiting. */
export const useLatestListings = (show: CurrentShow) => {
  const { query } = useClientListingQuery(show);
  return useObservable(
    () => query((all) => all.limit(3)).pipe(map(({ docs }) => docs)),
    `show-latest-listing-${showInfo(show).identifier}`,
    null,
  );
};
