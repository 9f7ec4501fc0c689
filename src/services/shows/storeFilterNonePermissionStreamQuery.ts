import { map } from 'rxjs';
import { ShowPermission } from '@/domain/enums/shows';
import type { Store } from '@/domain/show/Store';
import { storeQuery$ } from './storeQuery$';

/** Removes practice shows from a store: only the host may know of them. */
export const updateStoreFilterNonePermissionStream = (store: Store): Store => ({
  ...store,
  ...(store.upcomingShow?.permission === ShowPermission.None && {
    upcomingShowId: undefined,
    upcomingShow: undefined,
  }),
  ...(store.liveStream?.permission === ShowPermission.None && {
    liveStreamId: undefined,
    liveStream: undefined,
  }),
});

export const storeFilterNonePermissionStreamQuery = (storeId: string) =>
  storeQuery$(storeId).pipe(map(updateStoreFilterNonePermissionStream));
