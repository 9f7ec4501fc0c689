import type { PurchaseContext } from '@/flows/purchase/context/PurchaseContext';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';

export interface PurchasePreviewParams {
  context: PurchaseContext;
  /** Begins anew when another user signs in meanwhile. */
  newPurchaseContext?: () => Promise<PurchaseContext>;
  onPageViewed?: (events: AnalyticEvents) => void;
  /** Set by the page itself: a browser's history must not bring a paid checkout back. */
  hasOrder?: boolean;
}
