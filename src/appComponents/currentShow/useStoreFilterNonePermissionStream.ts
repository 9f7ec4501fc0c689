import type { Store } from '@/domain/show/Store';
import { useObservable } from '@/services/observables/useObservable';
import { storeFilterNonePermissionStreamQuery } from '@/services/shows/storeFilterNonePermissionStreamQuery';

/** A store as its visitors may see it. */
export const useStoreFilterNonePermissionStream = (storeId: string, initial?: Store | null) =>
  useObservable(
    storeFilterNonePermissionStreamQuery(storeId),
    `app-store-filter-none-stream-permission: ${storeId}`,
    initial,
  );
