import type { Timestamp } from '@/domain/basics/Timestamp';
import type { ShowCustomization } from './ShowCustomization';

/** Several sellers' shows under one name: `showEvents/{id}`. */
export interface ShowEvent {
  id: string;
  name: string;
  urlCode: string;
  active: boolean;
  isClosed?: boolean;
  backgroundURL: string;
  verticalBackgroundURL?: string;
  previewVideoURL?: string;
  /** Whether lists show a card for the event itself in front of the cards of its shows. */
  showCover?: boolean;
  showCustomization?: ShowCustomization;
  /** The user groups that may enter the event. */
  userGroupIds: string[];
  /** The user groups that can see the event; missing if everybody can. */
  visibilityGroupIds?: string[] | null;
  /** The user groups whose sellers may give a show in the event. */
  sellerUserGroupIds?: string[] | null;
  /** How many tickets each buyer may have, not counting upgrades; missing if there is no limit. */
  maximumPurchaseQuantity?: number;
  /** For orders in the event's shows, unless the product or its seller has a shipping fee of its own. */
  shippingFee?: number | null;
  startedAfter?: Timestamp;
  endedBefore?: Timestamp;
  sortedAt?: Timestamp;
  createdAt?: Timestamp;
}
