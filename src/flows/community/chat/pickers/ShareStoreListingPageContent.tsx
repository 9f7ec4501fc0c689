import { useMemo } from 'react';
import type { Listing } from '@/domain/listing/Listing';
import { snapshotToDataWithId } from '@/services/cloud';
import { usePagination } from '@/services/paging/usePagination';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { SharePicker } from './SharePicker';
import { LISTING_CARD_RATIO, ShareStoreListingCell } from './ShareStoreListingCell';

export interface ShareStoreListingParams {
  sellerId: string;
  onShare: (listings: Listing[]) => void;
}

/** A picker for the listings on a seller's storefront. */
const ShareStoreListingPageContent = ({ sellerId, onShare }: ShareStoreListingParams) => {
  const { listingFirestoreHelper: listings } = useServiceFactory();
  const query = useMemo(() => listings.getStorePublicListings(sellerId), [listings, sellerId]);
  const updatesQuery = useMemo(
    () => listings.getStorePublicListingsUpdateQuery(sellerId),
    [listings, sellerId],
  );
  const pagination = usePagination(query, { updatesQuery });
  const data = useMemo(() => pagination.data.map(snapshotToDataWithId), [pagination.data]);
  return (
    <SharePicker
      title="Storefront"
      noun="listing"
      pagination={{ ...pagination, data }}
      Card={ShareStoreListingCell}
      aspectRatio={LISTING_CARD_RATIO}
      onShare={onShare}
    />
  );
};
export default ShareStoreListingPageContent;
