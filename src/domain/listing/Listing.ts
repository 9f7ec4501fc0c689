import type { ListingDims, ListingOrigin, ListingSurcharge, ListingWeight } from '@/api/models/records';
import type { Timestamp } from '@/domain/basics/Timestamp';
import type { ListingStatus } from '@/domain/enums/listings';

export type ListDims = ListingDims;
export type ListWeight = ListingWeight;
export type ListShippingSurchargeRule = ListingSurcharge;

export interface ListingVariant {
  id: string;
  name?: string;
  sku?: string;
  price?: number;
  /** Counts only from 0 up to the price. */
  discountPrice?: number;
  quantity?: number;
  /** Out of the buyer's sight, and out of every count. */
  hidden?: boolean;
  /** The variant's value for each of the listing's attributes. */
  skuAttributes?: Record<string, string>;
  dims?: ListDims;
  weight?: ListWeight;
  originalInfo?: ListingOrigin;
}

/** A product as its seller offers it: in the inventory, on the storefront or in one show. */
export interface Listing {
  id: string;
  sellerId?: string;
  name?: string;
  /** May hold HTML. */
  description?: string;
  defaultImage?: string;
  extraImages?: string[];
  /** -1 where the variants carry the prices. */
  price?: number;
  /** Counts only from 0 up to the price. */
  discountPrice?: number;
  quantity?: number;
  sku?: string;
  variants?: ListingVariant[];
  /** The attributes by which the variants are grouped, with their display names. */
  skuAttributes?: Record<string, string>;
  dims?: ListDims;
  weight?: ListWeight;
  /** 0 ships free; without one no flat rate is set. */
  shippingFee?: number | null;
  shippingSurcharge?: ListShippingSurchargeRule;
  maximumPurchaseQuantity?: number | null;
  maximumPurchaseQuantityPerLiveStream?: number;
  /** How the seller left the switches of the two above; the values alone count. */
  enableFlatRateShipping?: boolean;
  enableMaximumPurchaseQuantity?: boolean;
  nontaxable?: boolean;
  taxCode?: string | null;
  /** Set when a brand partner supplies the product. */
  dropshipDetails?: { supplierId?: string; supplierName?: string; isDropship?: boolean };
  quorviaProductId?: string | number;
  originalInfo?: ListingOrigin;
  status?: ListingStatus;
  rating?: { details?: Record<string, number> };
  tags?: string[];
  /** Named where a list holds the products of several stores. */
  storeFrontName?: string;
  sizingGuideImage?: string;
  defaultSizingGuideImage?: string;
  createdAt?: Timestamp;
  updatedAt?: Timestamp;

  /** The app's own marks, never read from a document. */
  requireShipping?: boolean;
  /** Shown, but not for sale. */
  nonPurchasable?: boolean;
  isEventTicket?: boolean;
  /** How many the signed-in user has bought of a ticket. */
  existingPurchaseQuantity?: number;
}

/** What a seller has filled in; the server gives it an id. */
export type NewListing = Omit<Listing, 'id' | 'createdAt'> & { createdAt?: unknown };
