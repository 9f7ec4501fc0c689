import { useMemo, useState } from 'react';
import type { Listing } from '@/domain/listing/Listing';
import { visibleVariants } from '@/flows/pdp/variants/visibleVariants';

interface QuantityFeatureOptions {
  listing: Listing;
  selectedVariantId: string | undefined;
  onTrackQuantityChange?: (quantity: number) => void;
}

/** The stock of what is selected; nothing is selected of a listing with variants until one is. */
const boundOf = (listing: Listing, selectedVariantId: string | undefined) => {
  const variants = visibleVariants(listing);
  if (!variants.length) return listing.quantity;
  return variants.find(({ id }) => id === selectedVariantId)?.quantity ?? 0;
};

const fitted = (quantity: number, bound: number | undefined) => {
  if (bound === undefined) return quantity;
  const floor = bound >= 1 ? 1 : 0;
  return quantity < floor || quantity > bound ? floor : quantity;
};

/** How many the buyer wants. A stock that falls below that starts the count anew. */
export const useQuantityFeature = ({
  listing,
  selectedVariantId,
  onTrackQuantityChange,
}: QuantityFeatureOptions) => {
  const bound = boundOf(listing, selectedVariantId);
  const [chosen, setChosen] = useState({ quantity: fitted(1, bound), bound });
  if (chosen.bound !== bound) setChosen({ quantity: fitted(chosen.quantity, bound), bound });
  const { quantity } = chosen;
  return useMemo(
    () => ({
      quantity,
      onQuantityChange: (next: number) => setChosen({ quantity: next, bound }),
      onTrackQuantityChange,
    }),
    [quantity, bound, onTrackQuantityChange],
  );
};
