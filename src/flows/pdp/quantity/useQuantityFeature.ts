import { useMemo, useState } from 'react';
import type { Listing } from '@/domain/listing/Listing';
import { visibleVariants } from '@/domain/listing/visibleVariants';

interface QuantityFeatureOptions {
  listing: Listing;
  selectedVariantId: string | undefined;
  onTrackQuantityChange?: (quantity: number) => void;
}

/** The stock of the selection. For a listing with variants it is 0 until one of them is selected. */
const boundOf = (listing: Listing, selectedVariantId: string | undefined) => {
  const variants = visibleVariants(listing);
  if (!variants.length) return listing.quantity ?? undefined;
  return variants.find(({ id }) => id === selectedVariantId)?.quantity ?? 0;
};

const fitted = (quantity: number, bound: number | undefined) => {
  if (bound === undefined) return quantity;
  const floor = bound >= 1 ? 1 : 0;
  return quantity < floor || quantity > bound ? floor : quantity;
};

/** The quantity that the buyer has chosen. Goes back to 1 if the stock falls below it, or to 0 if nothing is left. */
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
