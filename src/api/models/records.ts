/*
 * Defines the records that the other models build on: profiles, addresses, shows, listings, orders
 * and video messages. Larger records embed smaller ones, so an order carries the full profiles of
 * its seller and buyer, and a live stream may carry the upcoming show that belongs to it. Times
 * are typed as `WireDate`, which has several forms, so they must be converted before they are
 * compared or sorted. A change to one of these types reaches the feed, discovery, order and search
 * models.
 */
import type { ListingStatus } from '@/api/enums/listings';
import type {
  CancelStatus,
  GiftingStatus,
  OrderGroupCancelStatus,
  OrderGroupStatus,
  OrderStatus,
  PickupStatus,
  RefundStatus,
} from '@/api/enums/orderStatuses';
import type { MessageItemWithIdVisibilityEnum, ShowPermission } from '@/api/enums/permissions';
import type { ListingOriginType } from '@/api/enums/recordTypes';
import type {
  DistanceUnit,
  MassUnit,
  PoundWithOunceWeightInfoTypeEnum,
  ShippingSurchargeInfoRuleEnum,
  SingleUnitWeightInfoTypeEnum,
} from '@/api/enums/shipments';
import type { ShippingMethod, ShippingMode } from '@/api/enums/shippingMethods';
import type { MessagePurpose, ReviewEmoji, ThankYouType } from '@/api/enums/shows';
import type { StoreType, UserType } from '@/api/enums/users';
import type { MessageItemWithIdTranscodeStatusEnum } from '@/api/enums/videoProcessing';
import type { OpenRecord } from '@/api/operation';

/** A time in any of the API's formats: a date text, milliseconds, or seconds and nanoseconds. */
export type WireDate =
  string | number | { seconds: number; nanoseconds: number } | { seconds: number; nanos: number };

/** One page of a search. With `exact` false the total is a guess, and more rows may follow. */
export interface Page<Row> {
  /**
   * The rows are one level down, at `data.rows`, while `total` and `exact` are beside `data`.
   */
  data: { rows: Row[] };
  total: number;
  exact?: boolean;
}

/**
 * Only `id` is certain. Code that shows a name needs a fallback for each of the others, since a
 * profile may have no username, names or storefront name.
 */
export interface ProfileItem extends OpenRecord {
  id: string;
  username?: string;
  firstName?: string;
  lastName?: string;
  avatar?: string;
  storeFrontName?: string;
  userType?: UserType;
  storeType?: StoreType;
  /** Missing if the caller isn't allowed to see it. */
  email?: string | null;
  createdAt?: WireDate;
}

/**
 * Phone and email are required here. `BillingAddress` in the money models makes just these two
 * optional, so a billing address can't be passed where this type is expected without filling them
 * in.
 */
export interface AddressItem {
  firstName: string;
  lastName: string;
  primaryPhone: string;
  email: string;
  line1: string;
  line2?: string | null;
  city: string;
  state: string;
  /** A country code, such as "US". */
  country: string;
  postalCode: string;
}
/**
 * `id` is optional even for a stored address, so check it before using it as a key.
 */
export interface StoredAddress extends AddressItem {
  id?: string;
  compareHash?: string;
  isDefault?: boolean;
}
export interface PickupAddress extends AddressItem {
  id?: string;
  pickupNote?: string;
}

/**
 * Wraps a profile with the state of one participant's connection. The person's names are therefore
 * in `profile`, not on this object.
 */
export interface LiveStreamUser extends OpenRecord {
  userId: string;
  profile: ProfileItem;
  device?: string | null;
  lastConnect?: WireDate;
}
/**
 * The host is at `primary.profile`, whereas an upcoming show has its profile directly in `user`.
 * Code that handles both kinds of show must take the right path for each.
 */
export interface LiveStreamItem extends OpenRecord {
  id?: string;
  title?: string;
  primary: LiveStreamUser;
  /**
   * Null or missing when the stream has no second participant.
   */
  secondary?: LiveStreamUser | null;
  upcomingShow?: UpcomingShowItem | null;
  permission?: ShowPermission;
  shippingMode?: ShippingMode[];
  startedAt?: WireDate;
  createdAt?: WireDate;
  disconnectedAt?: WireDate;
  wrapUpEmailSentAt?: WireDate;
}
/**
 * `id` is optional here, as it is for a live stream. Wrappers such as `DiscoveryUpcomingShow` have
 * a required id beside the record, which is the one to rely on.
 */
export interface UpcomingShowItem extends OpenRecord {
  id?: string;
  title?: string;
  user: ProfileItem;
  permission?: ShowPermission;
  visibility?: string;
  createdAt?: WireDate;
  updatedAt?: WireDate;
  startsAt?: WireDate;
}
export interface ShowEventItem extends OpenRecord {
  id?: string;
  createdAt?: WireDate;
  startedAfter?: WireDate;
  endedBefore?: WireDate;
  sortedAt?: WireDate;
}

/**
 * The sides may be missing one by one, but `unit` is required, so any side that is given can be
 * read without guessing its unit.
 */
export interface ListingDims {
  width?: number;
  height?: number;
  depth?: number;
  unit: DistanceUnit;
}
/**
 * A weight is either one number with its unit or a pair of pounds and ounces; `type` tells which.
 * In the pair the two numbers add up: `lbValue` 2 with `ozValue` 3 is 2 × 16 + 3 = 35 ounces.
 * Reading only one of them gives a wrong weight.
 */
export type ListingWeight =
  | { type: SingleUnitWeightInfoTypeEnum; value: number; unit: MassUnit }
  | { type: PoundWithOunceWeightInfoTypeEnum; lbValue: number; ozValue: number };
export interface ListingOrigin extends OpenRecord {
  type: ListingOriginType;
}
export interface ListingSurcharge extends OpenRecord {
  rule: ShippingSurchargeInfoRuleEnum;
}
/**
 * Price, stock, size and weight can be set for each variant, and all are optional. Only `id` is
 * required, so identify variants by it and not by name or position.
 */
export interface ListingVariantItem extends OpenRecord {
  id: string;
  name?: string;
  sku?: string;
  price?: number;
  discountPrice?: number;
  quantity?: number;
  hidden?: boolean;
  skuAttributes?: Record<string, string>;
  dims?: ListingDims;
  weight?: ListingWeight;
  originalInfo?: ListingOrigin;
}
/**
 * The editable part of a listing, without its id or seller. Everything is optional because the
 * same fields serve full requests and patches. Some fields also accept null, so test for null and
 * missing alike, and don't treat a `quantity` or `shippingFee` of 0 as absent.
 */
export interface ListingFields {
  name?: string;
  description?: string;
  defaultImage?: string;
  extraImages?: string[] | null;
  price?: number;
  discountPrice?: number;
  quantity?: number | null;
  sku?: string;
  /**
   * A listing may have no variants, given as null, as a missing field or as an empty list. Its own
   * `price` and `quantity` exist beside those of the variants.
   */
  variants?: ListingVariantItem[] | null;
  /** The display names of the attributes that tell the variants apart. */
  skuAttributes?: Record<string, string>;
  dims?: ListingDims;
  weight?: ListingWeight;
  shippingFee?: number | null;
  shippingSurcharge?: ListingSurcharge;
  maximumPurchaseQuantity?: number | null;
  nontaxable?: boolean;
  taxCode?: string | null;
  dropshipDetails?: { supplierId?: string; supplierName?: string; isDropship?: boolean };
  originalInfo?: ListingOrigin | null;
  status?: ListingStatus | null;
  rating?: { details?: Record<string, number> };
  tags?: string[];
}
/**
 * A listing as the API returns it: the editable fields plus the id. `sellerId` is optional here,
 * and the search rows for products make it required.
 */
export interface StoreListingItem extends ListingFields, OpenRecord {
  id: string;
  sellerId?: string;
  createdAt?: WireDate | null;
}

export interface OrderItem extends OpenRecord {
  id: string;
  masterOrderId?: string;
  seller: ProfileItem;
  buyer: ProfileItem;
  /**
   * Present only for a gift. The recipient is separate from `buyer`, so code that needs the
   * receiver must look here first.
   */
  gifting?: { recipientId: string; recipient: ProfileItem; status: GiftingStatus };
  /**
   * The order and its group have separate states, and cancelling, refunding and pickup have their
   * own fields as well. No single field gives the whole state, and any of them may be missing.
   */
  status?: OrderStatus;
  orderGroupStatus?: OrderGroupStatus;
  pickupStatus?: PickupStatus;
  cancelStatus?: CancelStatus;
  orderGroupCancelStatus?: OrderGroupCancelStatus;
  orderRefundStatus?: RefundStatus;
  orderGroupRefundStatus?: RefundStatus;
  shippingMethod?: ShippingMethod;
  createdAt?: WireDate;
  pickupNotifiedAt?: WireDate;
  planTimeOfShippingLabelGeneration?: WireDate;
  firstPurchaseAt?: WireDate;
}

/** A video about an order: a review, or a thank-you to the buyer. */
export interface VideoMessageItem extends OpenRecord {
  id: string;
  /** A message without a purpose is a review. */
  purpose?: MessagePurpose;
  userIdFrom: string;
  userProfileFrom: ProfileItem;
  userIdTo: string;
  userProfileTo: ProfileItem;
  videoURL?: string;
  originalVideoURL?: string;
  gifURL?: string;
  thumbnailURL?: string;
  available?: boolean;
  visibility?: MessageItemWithIdVisibilityEnum;
  transcodeStatus?: MessageItemWithIdTranscodeStatusEnum;
  createdAt?: WireDate;
  orderId?: string;
  /**
   * A reduced copy of the order. The snapshot is partial, so even the listing's name or image can
   * be absent.
   */
  order?: { listingId?: string; listingSnapshot?: Partial<StoreListingItem>; variantId?: string };
  emoji?: ReviewEmoji;
  upvoteCount?: number;
  thankYouType?: ThankYouType;
  sellerId?: string;
}

/** Changes only the fields that `updateMask` names. Null clears a field. */
export type Patch<Field extends string> = { updateMask: Field[] } & { [Name in Field]?: unknown };
