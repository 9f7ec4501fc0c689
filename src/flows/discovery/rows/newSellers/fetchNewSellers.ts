import type { NewStore } from '@/api/models/discovery';
import { isMobileLayout } from '@/components/layout/isMobileLayout';
import type { DiscoveryContentProviderOptions } from '@/flows/discovery/rows/DiscoveryContentProviderBase';
import { presentableShows } from '@/flows/discovery/rows/presentableShows';
import { discoveryNewToKestrixSellerToCurrentShow } from '@/services/converters/discoveryShows';
import type { ServiceFactory } from '@/services/registry/serviceFactory';

export type NewSellersFilter = Pick<DiscoveryContentProviderOptions, 'categoryRowId' | 'blockedUserIdSet'>;

const toShow = ({ profile, ...store }: NewStore) =>
  profile && discoveryNewToKestrixSellerToCurrentShow({ ...store, profile });

/** Fetches the page at `cursor`, or the first page without one. */
export const fetchNewSellers = async (
  { discoveryService }: ServiceFactory,
  { categoryRowId, blockedUserIdSet }: NewSellersFilter,
  cursor?: string,
) => {
  const { stores, nextCursor } = await discoveryService.discoveryApiControllerNewToZezozorEdazV3({
    categoryRowId,
    cursor,
    pageSize: isMobileLayout() ? 10 : 20,
  });
  return { shows: presentableShows(stores.map(toShow), blockedUserIdSet), nextCursor };
};
