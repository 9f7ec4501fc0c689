import type { PickupAddress } from '@/api/models/records';
import type { ShippingMode } from '@/domain/enums/shows';
import type { Listing } from '@/domain/listing/Listing';
import type { Profile } from '@/domain/profile/Profile';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import type { SellerApplicationTemplate } from '@/domain/show/SellerApplicationTemplate';
import type { ShowEvent } from '@/domain/show/ShowEvent';
import type { OpenBoxInfo } from '@/flows/purchase/fees/getOpenBoxInfo';
import type { CreatedOrder } from '@/flows/purchase/order/CreatedOrder';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';

type OnPageViewed = (events: AnalyticEvents) => void;

export interface GuestBuyer {
  phoneNumber?: string;
  email?: string;
  firstName?: string;
  lastName?: string;
  /** Whether the guest has a full account now. */
  accountCreated: boolean;
}
export interface Purchased {
  type: 'purchased';
  listing: Listing;
  show: CurrentShow;
  shippingMethod: ShippingMode;
  pickupAddress?: PickupAddress;
  openBoxInfo?: OpenBoxInfo;
  /** Missing for event tickets, and for an order whose response was lost. */
  order?: CreatedOrder;
  /** The order was placed by an earlier attempt, whose result the buyer hadn't seen. */
  isFromEarlierTry?: boolean;
  guestCheckout?: GuestBuyer;
  fromApplePay?: boolean;
  onPageViewed: OnPageViewed;
  onSeen?: () => unknown;
}

/** What the success page reports. */
export type PurchaseSuccessParams =
  | Purchased
  | { type: 'sendItemSuccess'; listing: Listing; sentTo: Profile; onPageViewed?: OnPageViewed }
  | {
      type: 'eventApplication';
      /** Undefined if the event could not be loaded. */
      event?: ShowEvent;
      eventTemplate: SellerApplicationTemplate;
      onPageViewed?: OnPageViewed;
    };
