import { useEffect } from 'react';
import { useProfileContext } from '@/flows/profiles/context/ProfileContext';
import { usePersistFn } from '@/services/async/usePersistFn';
import { rawListingToClientListing } from '@/services/converters/listings';
import { showAlert } from '@/services/errors/showAlert';
import { storePublicListingQuery } from '@/services/listings/storePublicListingQuery';
import { useOpenProduct } from './useOpenProduct';

/** Opens the product whose id is in the profile's link (`present_listing`). */
export const usePresentListing = () => {
  const { userId, source, params } = useProfileContext();
  const openProduct = useOpenProduct();
  const listingId = params.present_listing;

  const present = usePersistFn(async (id: string, isHere: () => boolean) => {
    try {
      const found = await storePublicListingQuery(userId, id).get();
      const listing = found.data();
      if (!listing) throw new Error(`The store has no listing ${id}`);
      if (isHere()) openProduct(rawListingToClientListing({ ...listing, id: found.id }));
    } catch (failure) {
      // biome-ignore lint/suspicious/noConsole: the alert does not tell the reason
      console.error(failure);
      if (isHere()) void showAlert('Oops!', 'The product you are looking for is no longer available.');
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the product opens with the page's seller and source
  useEffect(() => {
    if (!listingId) return;
    let isHere = true;
    void present(listingId, () => isHere);
    return () => {
      isHere = false;
    };
  }, [present, listingId, userId, source]);
};
