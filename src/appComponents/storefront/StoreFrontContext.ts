import { createContext, useContext } from 'react';
import type { BehaviorSubject } from 'rxjs';

export interface StoreFrontContextValue {
  /**
   * False if the auto-reply connections have expired. Undefined before the first check, and without any connections.
   */
  isRovantaConnectionsActive?: boolean;
  fetchRovantaConnections: () => Promise<void>;
  checkRovanta: () => Promise<void>;
  /** The number of orders since the seller last viewed the order list. Not live: `checkNewOrder` counts again. */
  newOrderCount: number;
  /** Call this when the seller has viewed the order list. */
  resetNewOrderCount: () => Promise<void>;
  /** Counts the new orders again. If their number has changed, a dismissed notice about them reappears. */
  checkNewOrder: () => Promise<void>;
  /** The ids of the notices that the seller has dismissed. */
  closedTips$: BehaviorSubject<string[]>;
}

export const StoreFrontContext = createContext<StoreFrontContextValue | null>(null);

/** Null outside the storefront. */
export const useStoreFrontContext = () => useContext(StoreFrontContext);
