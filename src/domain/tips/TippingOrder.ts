import type { Timestamp } from '@/domain/basics/Timestamp';
import type { Profile } from '@/domain/profile/Profile';

/** A tip that was paid. */
export interface TippingOrder {
  id: string;
  orderNumber: string;
  tipperId: string;
  tipperProfile: Profile;
  recipientId: string;
  recipientProfile: Profile;
  /** In dollars. */
  priceComponents: { total: number; tipperPaidAmount: number };
  createdAt: Timestamp;
}

export type TipDirection = 'sent' | 'received';

export const otherParty = (order: TippingOrder, type: TipDirection) =>
  type === 'sent' ? order.recipientProfile : order.tipperProfile;
