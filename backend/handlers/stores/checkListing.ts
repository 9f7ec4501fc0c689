import { badRequest, refuse } from '@backend/rest/refusal';
import type { ListingRequest } from '@/api/models/listings';
import { kInvalidListingPrice } from '@/domain/listing/getSynthesizedListingPrices';
import { listingPriceValidator } from '@/domain/listing/listingPriceValidator';

interface Offer {
  price?: number;
  discountPrice?: number;
  quantity?: number | null;
}

const refuseField = (field: string, message: string) =>
  refuse('INVALID_ARGUMENT', message, badRequest(field));

const checkOffer = ({ price, discountPrice, quantity }: Offer, field: string) => {
  if (!Number.isInteger(quantity ?? 0) || (quantity ?? 0) < 0)
    refuseField(`${field}quantity`, 'The quantity must be a whole number.');
  // Nothing to check: the product is free, or its variants have the prices.
  if (price === undefined || price === 0) return;
  const result = listingPriceValidator(price, { price, discountPrice: discountPrice || undefined });
  if (result.type === 'invalid') refuseField(`${field}price`, result.msg);
};

/** Refuses a listing that the app's editor wouldn't accept either. */
export const checkListing = (listing: ListingRequest) => {
  const { name = '', defaultImage } = listing;
  const variants = listing.variants ?? [];
  if (!name.trim()) refuseField('name', 'A listing needs a name.');
  if (name.length > 250) refuseField('name', 'The name is too long.');
  if ([defaultImage, ...(listing.extraImages ?? [])].some((image) => image && !/^https?:\/\//.test(image)))
    refuseField('defaultImage', 'The pictures must be uploaded first.');
  if ((listing.maximumPurchaseQuantity ?? 1) < 1)
    refuseField('maximumPurchaseQuantity', 'A buyer must be able to buy at least one piece.');
  if ((listing.shippingFee ?? 0) < 0) refuseField('shippingFee', 'The shipping fee cannot be negative.');
  variants.forEach((variant, place) => {
    checkOffer(variant, `variants.${place}.`);
  });
  const isPricedByVariants = listing.price === kInvalidListingPrice && variants.length > 0;
  checkOffer({ ...listing, price: isPricedByVariants ? undefined : listing.price }, '');
};
