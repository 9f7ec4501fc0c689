import { useState } from 'react';
import type { GiveawayConfigFormValue } from '@/domain/giveaway/giveawayForm';
import type { Listing } from '@/domain/listing/Listing';

/** The state of the giveaway form. The other fields keep their values when the host chooses another prize. */
export const useGiveawayConfigForm = (listing?: Listing, variantId?: string) => {
  const [filledIn, update] = useState<GiveawayConfigFormValue>({});
  const form: GiveawayConfigFormValue = { ...filledIn, listingId: listing?.id, variantId };
  return [form, update] as const;
};
