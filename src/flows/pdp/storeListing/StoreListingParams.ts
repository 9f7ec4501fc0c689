import type { RootStackParamList } from '@/components/navigation/routes';
import type { Listing } from '@/domain/listing/Listing';

export type StoreListingParams = RootStackParamList['storeListingDetail'];

const isListing = (value: unknown): value is Listing =>
  typeof value === 'object' && value !== null && 'id' in value;

/** From a web address every parameter comes as a text, whatever it should be: such a one is ignored. */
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
