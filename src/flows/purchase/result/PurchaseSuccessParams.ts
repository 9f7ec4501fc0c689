import type { PickupAddress } from '@/api/models/records';
import type { ShippingMode } from '@/domain/enums/shows';
import type { Listing } from '@/domain/listing/Listing';
import type { Profile } from '@/domain/profile/Profile';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import type { SellerApplicationTemplate } from '@/domain/show/SellerApplicationTemplate';
import type { ShowEvent } from '@/domain/show/ShowEvent';
import type { CreatedOrder } from '@/flows/purchase/order/CreatedOrder';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';

type OnPageViewed = (events: AnalyticEvents) => void;

export interface GuestBuyer {
  phoneNumber?: string;
  email?: string;
  firstName?: string;
  lastName?: string;
  /** The guest has a full account now. */
  accountCreated: boolean;
}
export interface Purchased {
  type: 'purchased';
  listing: Listing;
  show: CurrentShow;
  shippingMethod: ShippingMode;
  pickupAddress?: PickupAddress;
  /** Tickets have none. */
  order?: CreatedOrder;
  /** The order is that of an earlier try, which had got no answer. */
  isFromEarlierTry?: boolean;
  guestCheckout?: GuestBuyer;
  fromApplePay?: boolean;
  onPageViewed: OnPageViewed;
  onSeen?: () => unknown;
}

/** What ended well, for the page that says so. */
export type PurchaseSuccessParams =
  | Purchased
  | { type: 'sendItemSuccess'; listing: Listing; sentTo: Profile; onPageViewed?: OnPageViewed }
  | {
      type: 'eventApplication';
      /** Unknown when it could not be read. */
      event?: ShowEvent;
      eventTemplate: SellerApplicationTemplate;
      onPageViewed?: OnPageViewed;
    };
