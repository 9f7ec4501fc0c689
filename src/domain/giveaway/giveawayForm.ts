import type { Listing } from '@/domain/listing/Listing';
import type { GiveawayCondition } from './GiveawayCondition';

/** A field that the host has not touched is missing. */
export interface GiveawayConfigFormValue {
  listingId?: string;
  variantId?: string;
  condition?: GiveawayCondition;
  images?: string[];
  name?: string;
  description?: string;
}

export interface CreateGiveawayInput {
  images: string[];
  name: string;
  description: string;
  listingId: string;
  variantId?: string;
  condition?: GiveawayCondition;
}

export const isFormValueAllValid = ({ listingId, variantId }: GiveawayConfigFormValue, listing?: Listing) =>
  Boolean(listing && listingId && (variantId || !listing.variants?.length));

/** Fields that the host has not touched are taken from the listing; cleared fields stay empty. */
export const toCreateGiveawayInput = (
  form: GiveawayConfigFormValue,
  listing: Listing,
): CreateGiveawayInput => ({
  images: form.images ?? [listing.defaultImage ?? '', ...(listing.extraImages ?? [])].filter(Boolean),
  name: form.name ?? listing.name ?? '',
  description: form.description ?? listing.description ?? '',
  listingId: listing.id,
  variantId: form.variantId,
  condition: form.condition,
});
