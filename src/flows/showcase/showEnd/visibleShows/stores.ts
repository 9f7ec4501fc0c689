import { collectionDataWithId } from '@/services/cloud';
import { combineLatestArray } from '@/services/observables/combineLatestArray';
import { storeWithPasscodeQuery } from '@/services/shows/discoveryQueries';
import { storeFilterNonePermissionStreamQuery } from '@/services/shows/storeFilterNonePermissionStreamQuery';

/** The stores as their visitors may see them, in the order of `ids`. */
export const updatedStores = (ids: readonly string[]) =>
  combineLatestArray(ids.map(storeFilterNonePermissionStreamQuery));

export const storeWithPasscode = (passcode: string) => collectionDataWithId(storeWithPasscodeQuery(passcode));
