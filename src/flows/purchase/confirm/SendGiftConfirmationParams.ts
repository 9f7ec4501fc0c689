import type { OrderFees, PurchaseContext } from '@/flows/purchase/context/PurchaseContext';

/** A gift whose buyer has chosen everything: the page with these orders it. */
export interface SendGiftConfirmationParams
  extends Required<Pick<PurchaseContext, 'listing' | 'quantity' | 'paymentMethod'>> {
  context: PurchaseContext;
  receiver: NonNullable<PurchaseContext['giftReceiver']>;
  orderFees: OrderFees;
  variant: string | undefined;
}
