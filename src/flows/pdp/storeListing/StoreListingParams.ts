import type { RootStackParamList } from '@/components/navigation/routes';
import type { Listing } from '@/domain/listing/Listing';

export type StoreListingParams = RootStackParamList['storeListingDetail'];

const isListing = (value: unknown): value is Listing =>
  typeof value === 'object' && value !== null && 'id' in value;

/** In a URL every parameter is a string: those that should be something else are ignored. */
export const readStoreListingParams = ({
  storeId,
  listingId,
  listing,
  nonMobileLayout,
  showSellerInfo,
  reel: _reel,
  options: _options,
  ...others
}: StoreListingParams) => ({
  storeId,
  listingId,
  listing: isListing(listing) ? listing : undefined,
  nonMobileLayout,
  screenParams: {
    ...Object.fromEntries(Object.entries(others).filter(([, value]) => typeof value !== 'string')),
    showSellerInfo: showSellerInfo !== false,
  },
});
