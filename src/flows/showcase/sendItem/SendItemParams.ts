import type { AuctionBid, LiveStreamAuction } from '@/domain/auction/LiveStreamAuction';
import type { Listing } from '@/domain/listing/Listing';
import type { OrderSource } from '@/domain/order/OrderSource';
import type { Profile } from '@/domain/profile/Profile';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import type { OrderFees, PurchaseContext } from '@/flows/purchase/context/PurchaseContext';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';

interface ItemToSend {
  listing: Listing;
  quantity: number;
  variantId?: string;
  /** Id of the seller whose shipping fee applies. */
  sellerId: string;
  eventId?: string;
}

/** The steps of sending an item that are logged as page views. */
export type SendItemStage =
  'select-item-from-inventory' | 'select-viewer' | 'preview' | 'confirm' | 'success';

export interface NormalSendItemParams extends ItemToSend {
  liveStreamId: string;
  receiver: Profile;
  /** True if the item is a gift and the host can't change that. */
  sendAsGift?: boolean;
  source?: OrderSource;
  onPageViewed?: (events: AnalyticEvents, stage: SendItemStage) => void;
}

export interface AuctionSendItemParams extends ItemToSend {
  auction: LiveStreamAuction;
  winnerBid: AuctionBid;
}

export interface SendItemConfirmationParams {
  listing: Listing;
  variantId?: string;
  receiver: Profile;
  sendAsGift: boolean;
  orderFees: SendItemFees;
  onConfirm: () => Promise<unknown>;
}

/** What the receiver will pay; shipping may not be known yet. */
export type SendItemFees = Pick<OrderFees, 'subtotal'> & Partial<Pick<OrderFees, 'shippingFee' | 'total'>>;

export interface ReceiveSendItemParams {
  context: PurchaseContext;
  show: CurrentShow;
  sendItemId: string;
}
