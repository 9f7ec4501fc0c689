import { memo } from 'react';
import { useSelectColor } from '@/appComponents/storeStats/useSelectColor';
import { ListingThumbnail } from '@/components/listings/ListingThumbnail';
import type { Listing } from '@/domain/listing/Listing';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useOpenProduct } from './useOpenProduct';

interface StorefrontCellProps {
  listing: Listing;
  isKvrSourced: boolean;
  size: number;
}

export const StorefrontCell = memo(({ listing, isKvrSourced, size }: StorefrontCellProps) => {
  const openProduct = useOpenProduct();
  const press = () => {
    openProduct(listing);
    AnalyticEvents.default.sellerProfileStoreProductPressed();
  };
  return (
    <ListingThumbnail
      listing={listing}
      size={size}
      isKvrSourced={isKvrSourced}
      nameStyle={{ color: useSelectColor({ dark: 'white', light: 'black' }) }}
      onPress={press}
    />
  );
});
