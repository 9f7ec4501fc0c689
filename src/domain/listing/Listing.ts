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
  /** Ignored unless it is between 0 and the price. */
  discountPrice?: number;
  quantity?: number;
  /** Not shown to buyers, and not counted in the stock. */
  hidden?: boolean;
  /** The variant's value for each of the listing's attributes. */
  skuAttributes?: Record<string, string>;
  dims?: ListDims | null;
  weight?: ListWeight | null;
  originalInfo?: ListingOrigin;
}

/** A product as its seller offers it: in the inventory, on the storefront or in one show. */
export interface Listing {
  id: string;
  sellerId?: string;
  name?: string;
  /** May contain HTML. */
  description?: string;
  defaultImage?: string;
  extraImages?: string[] | null;
  /** -1 where the variants carry the prices. */
  price?: number;
  /** Ignored unless it is between 0 and the price. */
  discountPrice?: number;
  quantity?: number | null;
  sku?: string;
  variants?: ListingVariant[] | null;
  /** The attributes by which the variants are grouped, with their display names. */
  skuAttributes?: Record<string, string>;
  dims?: ListDims | null;
  weight?: ListWeight | null;
  /** 0 means free shipping. If missing, there is no flat rate. */
  shippingFee?: number | null;
  shippingSurcharge?: ListShippingSurchargeRule;
  maximumPurchaseQuantity?: number | null;
  maximumPurchaseQuantityPerLiveStream?: number;
  /** The editor's switches for `shippingFee` and `maximumPurchaseQuantity`. Only the values themselves count. */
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
  /** Set in lists that contain products of several stores. */
  storeFrontName?: string;
  sizingGuideImage?: string;
  defaultSizingGuideImage?: string;
  createdAt?: Timestamp;
  updatedAt?: Timestamp;

  /** This and the fields below are set by the app and never read from a document. */
  requireShipping?: boolean;
  /** Shown, but not for sale. */
  nonPurchasable?: boolean;
  isEventTicket?: boolean;
  /** For a ticket: how many the signed-in user has already bought. */
  existingPurchaseQuantity?: number;
}

/** A listing that has not been created yet: the server assigns its id. */
export type NewListing = Omit<Listing, 'id' | 'createdAt'> & { createdAt?: unknown };
