import { useState } from 'react';
import type { GiveawayConfigFormValue } from '@/domain/giveaway/giveawayForm';
import type { Listing } from '@/domain/listing/Listing';

/** What the host has filled in stays while the prize is chosen anew. */
export const useGiveawayConfigForm = (listing?: Listing, variantId?: string) => {
  const [filledIn, update] = useState<GiveawayConfigFormValue>({});
  const form: GiveawayConfigFormValue = { ...filledIn, listingId: listing?.id, variantId };
  return [form, update] as const;
};
