import type { Listing } from './Listing';

/** Whether a brand partner supplies the product and ships it. */
export const isKvrSourcedListing = (listing: Pick<Listing, 'dropshipDetails'> | undefined) =>
  Boolean(listing?.dropshipDetails?.supplierId);
