import { filter, switchMap } from 'rxjs';
import { useIsPageFocused$ } from '@/components/navigation/useIsPageFocused$';
import { isNotNull } from '@/domain/basics/isNotNull';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { isAvailableShow } from '@/flows/discovery/rows/availableShows/fetchAvailableShows';
import { presentableShows } from '@/flows/discovery/rows/presentableShows';
import { latestResult$ } from '@/services/async/latestResult$';
import { discoveryShowItemToCurrentShow as toCurrentShow } from '@/services/converters/discoveryShows';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import type { ServiceFactory } from '@/services/registry/serviceFactory';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

const fetchShows = async ({ discoveryService }: ServiceFactory, categoryDiscoveryRowId: string) => {
  const [{ liveStreams }, { upcomingShows }] = await Promise.all([
    discoveryService.discoveryApiControllerGetCategoryRowLiveStreams({ categoryDiscoveryRowId }),
    discoveryService.discoveryApiControllerGetCategoryRowUpcomingShows({ categoryDiscoveryRowId }),
  ]);
  return presentableShows([...liveStreams, ...upcomingShows].map(toCurrentShow)).filter(isAvailableShow);
};

interface CategoryContentOptions {
  categoryId: string;
  initialState?: CurrentShow[];
}

/**
 * A category's live shows, then its upcoming ones; undefined until the first response. Refreshes whenever the page
 * gets the focus, and when the app is back online or in the foreground.
 */
export const useDiscoveryCategoryContent = ({ categoryId, initialState }: CategoryContentOptions) => {
  const services = useServiceFactory();
  const focused$ = useIsPageFocused$();
  return useLocalObservable(
    () =>
      focused$.pipe(
        // Losing the focus doesn't stop the refreshes: behind a dialog, the page is still visible.
        filter(Boolean),
        switchMap(() => latestResult$(() => fetchShows(services, categoryId))),
        filter(isNotNull),
      ),
    [services, focused$, categoryId],
    initialState?.filter(isAvailableShow),
  );
};
