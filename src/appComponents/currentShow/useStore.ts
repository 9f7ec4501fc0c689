import { of } from 'rxjs';
import type { Store } from '@/domain/show/Store';
import { useObservable } from '@/services/observables/useObservable';
import { storeQuery$ } from '@/services/shows/storeQuery$';

/** A seller's store, live; null without an id. Suspends until it has loaded, unless `initial` is given. */
export const useStore = (storeId: string | undefined, initial?: Store | null) =>
  useObservable(storeId ? storeQuery$(storeId) : of(null), `app-store: ${storeId}`, initial);
