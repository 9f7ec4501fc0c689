import type { OrderFees, PurchaseContext } from '@/flows/purchase/context/PurchaseContext';

/** The params of the page that orders a gift, once its buyer has chosen everything. */
export interface SendGiftConfirmationParams
  extends Required<Pick<PurchaseContext, 'listing' | 'quantity' | 'paymentMethod'>> {
  context: PurchaseContext;
  receiver: NonNullable<PurchaseContext['giftReceiver']>;
  orderFees: OrderFees;
  variant: string | undefined;
}
