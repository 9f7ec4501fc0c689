import type { PurchaseContext } from '@/flows/purchase/context/PurchaseContext';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';

export interface PurchasePreviewParams {
  context: PurchaseContext;
  /** Creates a new context if another user signs in during the checkout. */
  newPurchaseContext?: () => Promise<PurchaseContext>;
  onPageViewed?: (events: AnalyticEvents) => void;
  /** Set by the page itself: a browser's history must not bring a paid checkout back. */
  hasOrder?: boolean;
}
