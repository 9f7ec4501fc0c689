import type { GiftingStatus, OrderGroupCancelStatus, RefundStatus } from '@/api/enums/orderStatuses';
import type { ShippingMethod } from '@/api/enums/shippingMethods';
import type { OrderSource } from '@/api/models/orders';
import type { AddressItem, PickupAddress } from '@/api/models/records';
import type { Timestamp } from '@/domain/basics/Timestamp';
import type { OrderGroupStatus, OrderPickupStatus, OrderStatus, RefundType } from '@/domain/enums/orders';
import type { Listing } from '@/domain/listing/Listing';
import type { Profile } from '@/domain/profile/Profile';

export interface OrderRefund {
  types: RefundType[];
  detail?: { listingQuantity?: number };
}

/** One listing bought from one seller: `orders/{id}`. Later orders in the same parcel have a `masterOrderId`. */
export interface Order {
  id: string;
  /** The order number that users see. */
  orderNumber?: string;
  buyerId?: string;
  /** Also the id of the store. */
  sellerId?: string;
  buyer?: Profile;
  seller?: Profile;
  status?: OrderStatus;
  orderGroupStatus?: OrderGroupStatus;
  orderGroupCancelStatus?: OrderGroupCancelStatus;
  orderGroupRefundStatus?: RefundStatus;
  /** Set only when the buyer picks the order up. */
  pickupStatus?: OrderPickupStatus;
  shippingMethod?: ShippingMethod;
  masterOrderId?: string;
  listingId?: string;
  /** The listing as it was when bought. */
  listingSnapshot?: Partial<Listing>;
  variantId?: string;
  quantity?: number;
  /** Set when a host sent the item. */
  sendItem?: { price?: number };
  dropshipDetails?: { isDropship?: boolean };
  source?: OrderSource;
  gifting?: { recipientId: string; recipient: Profile; status: GiftingStatus };
  shippingAddress?: AddressItem;
  pickupAddress?: PickupAddress;
  shipment?: { labelUrl?: string };
  packingSlip?: { slipUrl?: string };
  shippingLabelStatus?: {
    generated?: boolean;
    preGenerated?: boolean;
    disabled?: boolean;
    noLabel?: boolean;
    failed?: boolean;
  };
  orderShipmentGroupStatus?: { customer?: boolean };
  sellerTrackingInfo?: { trackingInfo?: string; trackingURL?: string };
  totalQuantitiesIncludeSlaveOrders?: number | null;
  totalPriceIncludeSlaveOrders?: number;
  totalRefundIncludeSlaveOrders?: number;
  /** Only in REST responses, not in documents. */
  refunds?: OrderRefund[];
  createdAt?: Timestamp;
  pickupNotifiedAt?: Timestamp;
  planTimeOfShippingLabelGeneration?: Timestamp;
  firstPurchaseAt?: Timestamp;
}

/** A row of the order searches. */
export interface RichOrderItem extends Order {
  buyerName?: string;
  store?: { name?: string };
}

/** Whether an order is shown as its buyer or as its seller sees it. */
export type OrderMode = 'buyer' | 'seller';
