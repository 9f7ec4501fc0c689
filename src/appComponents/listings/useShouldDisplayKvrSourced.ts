import { useCallback } from 'react';
import { isKvrSourcedListing } from '@/domain/listing/isKvrSourcedListing';
import type { Listing } from '@/domain/listing/Listing';
import { safeMarkDevFlag } from '@/services/debugFlags/safeMarkDevFlag';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import { useIsCreator } from '@/services/publicConfig/useIsCreator';
import { useCurrentUserReadonlyProfile } from '@/services/session/useCurrentUserReadonlyProfile';

export const kForceKvrSourcedDisplay = safeMarkDevFlag(false);

/**
 * Returns a function that tells whether the signed-in seller sees the "supplied by a brand partner" badge on a
 * product.
 */
export const useShouldDisplayKvrSourcedForCurrentSeller = () => {
  const isCreator = useIsCreator();
  const isAllowed = Boolean(useCurrentUserReadonlyProfile()?.features?.showKvrSourcedBadge);
  return useCallback(
    (isSourced: boolean) =>
      isSourced && (kForceKvrSourcedDisplay || (!isCreator && featureFlags.showKvrSourcedBadge && isAllowed)),
    [isCreator, isAllowed],
  );
};

export const useShouldDisplayKvrSourcedForListingForCurrentSeller = () => {
  const shouldDisplay = useShouldDisplayKvrSourcedForCurrentSeller();
  return useCallback((listing: Listing) => shouldDisplay(isKvrSourcedListing(listing)), [shouldDisplay]);
};
