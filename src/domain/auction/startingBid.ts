import { readAmount } from '@/domain/basics/readAmount';
import { roundTo } from '@/domain/basics/roundTo';
import { getSynthesizedListingPriceInfo } from '@/domain/listing/getSynthesizedListingPriceInfo';
import { isKvrSourcedListing } from '@/domain/listing/isKvrSourcedListing';
import type { Listing } from '@/domain/listing/Listing';
import { priceFormatter } from '@/domain/listing/priceFormatter';

export const defaultStartingBid = (listing: Listing) => {
  const { discountPriceRange, priceRange } = getSynthesizedListingPriceInfo(listing, { prefer: 'listing' });
  return (discountPriceRange ?? priceRange)?.min ?? 0;
};

/** The lowest price before discounts for a brand partner's product; 0 for the seller's own products. */
export const lowestStartingBid = (listing: Listing) =>
  isKvrSourcedListing(listing)
    ? (getSynthesizedListingPriceInfo(listing, { prefer: 'variant' }).priceRange?.min ?? 0)
    : 0;

/** Returns why an auction can't start at this price, or undefined if it can. */
export const startingBidProblem = (price: number, lowest: number) =>
  price < lowest
    ? `Starting bid price must be greater than ${priceFormatter.format(lowest)} for dropship products. `
    : undefined;

/** Reads the text of the price field, rounded to the cent. Returns `before` if the text isn't a price. */
export const readStartingBid = (text: string, before: number) => {
  const price = readAmount(text);
  return price >= 0 ? roundTo(price) : before;
};

const SHORTEST_AUCTION = 10;
export const isLongEnough = (seconds: number | undefined) => (seconds ?? 0) >= SHORTEST_AUCTION;

const SHORTEST_COUNTDOWN = 5;
export const defaultCountdownSeconds = 15;
export const readCountdownSeconds = (configured: unknown) =>
  typeof configured === 'number' && configured > SHORTEST_COUNTDOWN ? configured : defaultCountdownSeconds;
