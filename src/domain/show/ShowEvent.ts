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
  /** The event stands as a cover before its own shows. */
  showCover?: boolean;
  showCustomization?: ShowCustomization;
  /** Whom the event admits. */
  userGroupIds: string[];
  /** Who sees it at all; everybody without it. */
  visibilityGroupIds?: string[] | null;
  /** Which sellers may give a show in it. */
  sellerUserGroupIds?: string[];
  /** How many tickets each buyer may have, upgrades aside; any number without it. */
  maximumPurchaseQuantity?: number;
  /** For every order in its shows whose seller has no fee of their own. */
  shippingFee?: number | null;
  startedAfter?: Timestamp;
  endedBefore?: Timestamp;
  sortedAt?: Timestamp;
  createdAt?: Timestamp;
}
